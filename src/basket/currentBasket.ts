import type { TypedDocumentNode } from '@apollo/client'
import { CombinedGraphQLErrors } from '@apollo/client/errors'
import { createCacheIdRef } from '@/backend/cacheTypePolicies'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { deliveryNominatedDayIdVar, deliveryOptionVar } from '@/backend/localState'
import { getSessionState, setSessionStatePartial } from '@/backend/session'
import { within } from '@/backend/timeLimit'
import { whenQuiet } from '@/backend/whenQuiet'
import { writeAnswer } from '@/backend/writeAnswer'
import { logInfo } from '@/utils/log'
import { CreateEmptyBasketDocument, UnassignBasketDocument } from './addToBasket.generated'

// The app's one basket, outside of the components: dozens of add buttons ask for it when they are pressed, and need not
// be drawn anew whenever it changes. BasketProvider begins and ends it, and tells the screens.

type Standing = {
  basketId: string | null
  /** A basket is being opened, so there will be an id. */
  isOpening: boolean
  isReading: boolean
  /** The latest read has failed. */
  hasFailed: boolean
  /** When a read last succeeded; 0 before the first. */
  readAt: number
}

const nothing: Standing = {
  basketId: null,
  isOpening: false,
  isReading: false,
  hasFailed: false,
  readAt: 0,
}
/** How long a change waits for a basket that is being opened, in milliseconds: it can open one itself. */
const PATIENCE = 10_000

export const BASKET_TYPE_NAME = 'NativeBasket'
export const getIDForBasketData = createCacheIdRef(BASKET_TYPE_NAME)

let standing = nothing
const listeners = new Set<() => void>()

export const getStanding = (): Standing => standing

export function followStanding(listener: () => void): () => void {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

function stand(changes: Partial<Standing>): void {
  standing = { ...standing, ...changes }
  listeners.forEach((listener) => listener())
}

export function updateBasketId(basketId: string | null): void {
  stand({ basketId })
  void setSessionStatePartial({ basketId }).catch(() => undefined)
}

/** Grows when a basket is given up: what was begun for it changes nothing any more. */
let baskets = 0
/** Grows when a shopper leaves: what the last one wanted is not sent for the next one. */
let shoppers = 0
let opening: Promise<unknown> | undefined

/** Whoever changes the basket waits for the id that comes of it. */
function open(work: Promise<unknown>): void {
  const mine = work
    .catch(() => undefined)
    .finally(() => {
      if (opening !== mine) return
      opening = undefined
      stand({ isOpening: false })
    })
  opening = mine
  stand({ isOpening: true })
}

/** Waits for some work, but no longer than the patience lasts. */
const endOf = (work: Promise<unknown>) => within(PATIENCE, () => work).catch(() => undefined)

/** A new basket that has not been read yet. Where it is gone too, the next would be as well, and so on without a pause. */
let unread: string | undefined

/** What was opened counts only while there is no basket, and nobody has given one up since. */
async function openWith(basketId: Promise<string | null | undefined>): Promise<void> {
  const mine = baskets
  const opened = await basketId
  if (!opened || mine !== baskets || standing.basketId) return
  unread = opened
  updateBasketId(opened)
}

export async function createBasket(): Promise<string | null | undefined> {
  const { data } = await graphqlClient.mutate({ mutation: CreateEmptyBasketDocument })
  return data?.createEmptyNativeBasket?.id
}

/** Takes a basket out of the account that it belongs to. The answer names the one to go on with. */
async function unassignBasket(basketId: string): Promise<string | null | undefined> {
  const { data } = await graphqlClient.mutate({ mutation: UnassignBasketDocument, variables: { basketId } })
  return data?.unassignNativeBasket?.id
}

/** For who looks at the basket or puts something into it: another page may go on loading for long. */
export let openAtOnce = () => {}

async function restoreBasket(): Promise<void> {
  const mine = baskets
  const wanted = new Promise<void>((resolve) => (openAtOnce = resolve))
  const { basketId } = await getSessionState()
  if (mine !== baskets) return
  // The backend could not even say that a stored value of another kind is no basket.
  if (basketId && typeof basketId === 'string') return stand({ basketId })
  await Promise.race([whenQuiet(), wanted])
  if (mine === baskets) await openWith(createBasket())
}

/** Finds the basket of the last time, or opens one. What it returns ends everything that is still under way. */
export function beginBasket(): () => void {
  open(restoreBasket())
  return () => {
    baskets++
    shoppers++
    stopReading()
    opening = undefined
    stand(nothing)
  }
}

let reads = 0
let failedReads = 0
let nextTry: ReturnType<typeof setTimeout> | undefined

function stopReading(): void {
  reads++
  failedReads = 0
  clearTimeout(nextTry)
}

/** The backend has no basket of that id any more, or none of this shopper's. */
export const isBasketGone = (failure: unknown): boolean =>
  CombinedGraphQLErrors.is(failure) && failure.errors.some(({ extensions }) => extensions?.code === 404)

/**
 * Reads the basket from the backend, as no answer to a change holds all of it. Only the latest read counts: an earlier
 * one may have been answered before the last change.
 */
export async function readBasket(): Promise<void> {
  const { basketId } = standing
  if (!basketId) return
  const mine = ++reads
  clearTimeout(nextTry)
  stand({ isReading: true })
  const question = { query: GetBasketDocument, variables: { basketId } }
  const { data, failure } = await graphqlClient
    .query({ ...question, fetchPolicy: 'no-cache', context: { queryDeduplication: false } })
    .then(
      (answer) => ({ data: answer.data, failure: undefined }),
      (reason: unknown) => ({ data: undefined, failure: reason }),
    )
  if (mine !== reads) return
  if (data) graphqlClient.writeQuery({ ...question, data })
  stand({ isReading: false, hasFailed: !data, ...(data && { readAt: Date.now() }) })
  if (data) {
    failedReads = 0
    unread = undefined
  } else if (isBasketGone(failure) && basketId !== unread) resetBasket(basketId)
  else
    nextTry = setTimeout(
      () => {
        unread = undefined
        void readBasket()
      },
      5000 * 2 ** ++failedReads,
    )
}

/** How many changes are on their way. Each ends with a read. */
let changes = 0
/** Changes are numbered as they are sent. What was answered to the latest one so far is shown. */
let latestSent = 0
let latestShown = 0

/** An answer that a later change has overtaken would show the basket as it was before that one. */
function showUnlessOvertaken(change: number, answer: Parameters<typeof writeAnswer>[0]): void {
  if (change < latestShown) return
  latestShown = change
  writeAnswer(answer)
}

/** For a basket that is not wholly known, or was read long ago. */
export const readUnlessUnderWay = (): void => {
  if (!standing.isReading && !changes) void readBasket()
}

/** Without a broadcast: screens that still show it would ask for it again. */
function dropFromCache(basketId: string): void {
  graphqlClient.cache.evict({ id: getIDForBasketData(basketId), broadcast: false })
  graphqlClient.cache.gc()
}

function forgetBasket(): string | null {
  const { basketId } = standing
  baskets++
  stopReading()
  stand({ isReading: false, hasFailed: false })
  updateBasketId(null)
  if (basketId) dropFromCache(basketId)
  return basketId
}

/** Its choices hold for one basket. */
export function forgetDelivery(): void {
  deliveryOptionVar({})
  deliveryNominatedDayIdVar('')
}

/** Begins a new basket in place of one that was ordered or is gone. Any other than the current one is left alone. */
export function resetBasket(basketId: string | null = standing.basketId): void {
  if (basketId !== standing.basketId || basketId === unread) return
  const meta = { basketId: forgetBasket() }
  if (!meta.basketId) return
  logInfo({ scope: 'Basket', message: 'Resetting basket', meta })
  open(openWith(createBasket()))
  forgetDelivery()
}

/** The signed-in shopper has gone. The basket stays in the account, and whoever comes next begins with an empty one. */
export function leaveBasket(): void {
  shoppers++
  const basketId = forgetBasket()
  forgetDelivery()
  const named = basketId ? unassignBasket(basketId).catch(() => undefined) : Promise.resolve(undefined)
  open(openWith(named.then((next) => next ?? createBasket())))
}

type Basket = { id: string | null } | null | undefined

/**
 * Sends a change of the basket, once, and reads the basket afterwards: also when the change has failed, as it may have
 * arrived all the same, or the basket be gone. It fails too when the changed basket is not the current one any more.
 */
export async function changeBasket<
  Data extends Record<string, Basket>,
  Variables extends { basketId?: string | null },
>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Omit<Variables, 'basketId'>,
): Promise<Data[keyof Data] | undefined> {
  const mine = shoppers
  openAtOnce()
  for (let waited = opening; waited; waited = waited === opening ? undefined : opening) await endOf(waited)
  // From here to the sending without a pause: of several that have waited, the first opens a basket for the others.
  if (mine !== shoppers) throw new Error('The shopper has left')
  const { basketId } = standing
  if (!basketId) baskets++
  const sentTo = { basketId, baskets }
  const sent = { ...variables, basketId }
  const change = ++latestSent
  const options = { mutation, variables: sent, fetchPolicy: 'no-cache' }
  const sending = graphqlClient.mutate<Data>(options as never).then(({ data }) => {
    // The document asks for nothing else.
    const [changed] = Object.values((data ?? {}) as Data) as (Data[keyof Data] | undefined)[]
    if (changed) showUnlessOvertaken(change, { query: mutation, variables: sent, data })
    adopt(changed?.id, sentTo)
    return changed
  })
  if (!basketId) open(sending)
  changes++
  return sending.finally(() => {
    changes--
    void readBasket()
  })
}

/** The backend may have used another basket than the one that was sent: it is the app's from now on. */
function adopt(changed: string | null | undefined, sentTo: { basketId: string | null; baskets: number }) {
  if (!changed || changed === standing.basketId) return
  if (sentTo.baskets !== baskets || sentTo.basketId !== standing.basketId) {
    dropFromCache(changed)
    throw new Error('Another basket is in use by now')
  }
  updateBasketId(changed)
}
