import type { TypedDocumentNode } from '@apollo/client'
import { createCacheIdRef } from '@/backend/cacheTypePolicies'
import { countEndedChanges, inTurn, isChanging } from '@/backend/changes'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { isRequestRefused } from '@/backend/failures'
import { graphqlClient } from '@/backend/graphqlClient'
import { deliveryNominatedDayIdVar, deliveryOptionVar } from '@/backend/localState'
import { getSessionState, getShopperGeneration, setSessionStatePartial } from '@/backend/session'
import { retryPause, within, WRITE_LIMIT } from '@/backend/timeLimit'
import { whenQuiet } from '@/backend/whenQuiet'
import { writeAnswer } from '@/backend/writeAnswer'
import { sendWrite } from '@/backend/sendWrite'
import { eventBus } from '@/events/eventBus'
import { mayBasketReturn } from '@/checkout/paymentJournal'
import { createStore } from '@/platform/store'
import { logInfo } from '@/utils/log'
import { CreateEmptyBasketDocument, UnassignBasketDocument } from './addToBasket.generated'
import { failedStatusOf } from './addingRules'
import type { NativeBasket } from './basketState'
import { fetchBasket, isRecordGone, type BasketRead } from './fetchBasket'

// Keeps track of the app's one basket; its contents are in the Apollo cache. The state lives outside React, so that
// dozens of add buttons can use it without rendering on every change. BasketProvider starts it and feeds the screens.
//
// The variables below keep these rules:
// 1. There is at most one current basket, `status.basketId`. Its id is stored with the session for the next start.
// 2. A late response never brings back a basket that was given up, and a waiting change is never sent for the next
//    shopper. Async work notes `generation` when it starts and compares it after waiting.
// 3. A change waits for a basket that is being opened (`opening`), so quick presses all fill the same basket.
// 4. A change is never retried, with one exception: products that were refused because the basket is gone are sent once
//    more, to the one that has replaced it. A change is always followed by a read, even if it failed. Only the latest read
//    counts (`reads`). Changes to the same line go out one after the other (changes.ts).
// 5. A failed read, or attempt to open a basket, is retried with growing pauses. A basket that the backend no longer has is
//    replaced by a new one.

type BasketStatus = {
  basketId: string | null
  /** A basket is being restored or created. This stays false at another try after a failure, which must not cover the page. */
  isOpening: boolean
  isReading: boolean
  /** The latest read has failed. */
  hasFailed: boolean
  /** The time of the last successful read, or 0 before the first. */
  readAt: number
}

const initialStatus: BasketStatus = {
  basketId: null,
  isOpening: false,
  isReading: false,
  hasFailed: false,
  readAt: 0,
}

const status = createStore(initialStatus)

const generation = {
  /** Goes up whenever the current basket, or the attempt to open one, is given up. */
  basket: 0,
  /** Goes up when a signed-in shopper leaves, and when BasketProvider unmounts. */
  departure: 0,
}

const opening: {
  /** BasketProvider is mounted. Between two countries it is not, and a late answer must not open a basket then. */
  isAllowed: boolean
  /** Resolves when the latest attempt to open a basket has ended, with or without success. */
  promise?: Promise<unknown>
  /** Ends the wait of `restoreBasket` for a quiet moment. */
  skipWait?: () => void
  /**
   * The id of a new basket, until it has been read or its read is retried. While this is set, the basket is not reset:
   * a backend that reports every new basket as gone would make the app create baskets in a tight loop.
   */
  unverifiedId?: string
} = { isAllowed: false }

/** Reads are numbered, and `latest` is the one that counts. `failures` sets the pause before the next retry. */
const reads: {
  latest: number
  failures: number
  retryTimer?: ReturnType<typeof setTimeout>
  /** The latest read, unless it has been cancelled. Earlier ones end with its result. */
  current?: Promise<BasketRead>
} = { latest: 0, failures: 0 }

/** A change waits this many milliseconds for a basket that is being opened. After that it opens one itself. */
const OPENING_TIMEOUT = 10_000

export const BASKET_TYPE_NAME = 'NativeBasket'
export const getIDForBasketData = createCacheIdRef(BASKET_TYPE_NAME)

export const getBasketStatus = status.get
export const subscribeToBasketStatus = status.subscribe

const updateStatus = (update: Partial<BasketStatus>) => status.set({ ...status.get(), ...update })

/** Makes a basket the current one, and stores its id. */
export function updateBasketId(basketId: string | null): void {
  updateStatus({ basketId })
  void setSessionStatePartial({ basketId }).catch(() => undefined)
}

/** Registers work that should end with a basket id, so that changes wait for it. */
function trackOpening(work: Promise<unknown>): void {
  const promise = work
    .catch(() => undefined)
    .finally(() => {
      if (opening.promise !== promise) return
      opening.promise = undefined
      updateStatus({ isOpening: false })
      if (!status.get().basketId) scheduleReadRetry()
    })
  opening.promise = promise
  updateStatus({ isOpening: !reads.failures })
}

/** Makes a new basket the current one, unless there is one by then or this attempt has been given up. */
async function adoptNewBasket(pendingId: Promise<string | null | undefined>): Promise<void> {
  const startedIn = generation.basket
  const basketId = await pendingId
  if (!basketId || startedIn !== generation.basket || status.get().basketId) return
  opening.unverifiedId = basketId
  updateBasketId(basketId)
  // A change of the last basket may still wait for its answer, and BasketProvider would read this one only after that.
  void readBasket()
}

export const createBasket = async (): Promise<string | null> =>
  (await sendWrite(CreateEmptyBasketDocument, {})).record.id

/** Detaches a basket from its account, and returns the id of the basket to continue with. */
const unassignBasket = async (basketId: string): Promise<string | null> =>
  (await sendWrite(UnassignBasketDocument, { basketId })).record.id

/** At the start, creating a basket waits until the first page has loaded. Call this if it is needed sooner. */
export const openBasketNow = (): void => opening.skipWait?.()

async function restoreBasket(): Promise<void> {
  const startedIn = generation.basket
  const needed = new Promise<void>((resolve) => (opening.skipWait = resolve))
  const { basketId } = await getSessionState()
  if (startedIn !== generation.basket) return
  if (basketId) return updateStatus({ basketId })
  await Promise.race([whenQuiet(), needed])
  if (startedIn === generation.basket) await adoptNewBasket(createBasket())
}

/** Restores the stored basket or creates one. Returns a clean-up function that abandons all pending work. */
export function beginBasket(): () => void {
  opening.isAllowed = true
  trackOpening(restoreBasket())
  return () => {
    generation.basket++
    generation.departure++
    cancelReads()
    reads.failures = 0
    opening.isAllowed = false
    opening.promise = undefined
    updateStatus(initialStatus)
  }
}

function cancelReads(): void {
  reads.latest++
  reads.current = undefined
  clearTimeout(reads.retryTimer)
}

/**
 * Reads the current basket. Only the latest read counts, because the backend may have answered an earlier one before the
 * last change. An earlier read ends with the result of the latest. A failed read sets `hasFailed` and does not reject. A
 * basket that is gone is replaced by a new one, unless the caller `keepsLost` ones until it has found out whether they were
 * ordered.
 */
export function readBasket({ keepsLost = false } = {}): Promise<BasketRead> {
  clearTimeout(reads.retryTimer)
  const { basketId } = status.get()
  if (!basketId) {
    // The last attempt to open one may have failed, as without a network.
    if (opening.isAllowed && !opening.promise) trackOpening(adoptNewBasket(createBasket()))
    return Promise.resolve({ failure: new Error('There is no basket yet') })
  }
  const readNumber = ++reads.latest
  const shopper = getShopperGeneration()
  updateStatus({ isReading: true })
  reads.current = fetchBasket(basketId).then((read) => {
    if (readNumber !== reads.latest)
      return reads.current ?? { failure: new Error('Another basket is in use by now') }
    // During a sign-in the app is a guest for a moment, who cannot see the shopper's basket.
    takeRead(basketId, read, keepsLost || shopper !== getShopperGeneration())
    return read
  })
  return reads.current
}

/** Returns the latest read, which may still be under way. Each change has begun one by the time when it resolves. */
export const latestRead = (): Promise<BasketRead> => reads.current ?? readBasket()

function takeRead(basketId: string, { basket, failure }: BasketRead, keepsLost: boolean): void {
  if (basket)
    graphqlClient.writeQuery({
      query: GetBasketDocument,
      variables: { basketId },
      data: { nativeBasket: basket },
    })
  updateStatus({ isReading: false, hasFailed: !basket, ...(basket && { readAt: Date.now() }) })
  if (basket) {
    reads.failures = 0
    opening.unverifiedId = undefined
    return
  }
  const isGone = isRecordGone(failure)
  if (isGone && !keepsLost && mayBeReset(basketId)) resetBasket(basketId)
  else scheduleReadRetry()
  if (isGone) eventBus.emit('basketUsedUp')
}

function scheduleReadRetry(): void {
  reads.retryTimer = setTimeout(() => {
    opening.unverifiedId = undefined
    void readBasket()
  }, retryPause(++reads.failures))
}

/** Refreshes an incomplete or stale basket, unless a read is in flight, or a change of it, which ends with a read. */
export const readBasketIfIdle = (): void => {
  if (!status.get().isReading && !isChanging('basket')) void readBasket()
}

/** Evicts without a broadcast, because screens that still show the basket would fetch it again. */
function dropFromCache(basketId: string): void {
  graphqlClient.cache.evict({ id: getIDForBasketData(basketId), broadcast: false })
  graphqlClient.cache.gc()
}

/** Gives up the current basket and returns its id. */
function forgetBasket(): string | null {
  const { basketId } = status.get()
  generation.basket++
  cancelReads()
  updateStatus({ isReading: false, hasFailed: false })
  updateBasketId(null)
  if (basketId) dropFromCache(basketId)
  return basketId
}

/** Clears the chosen delivery option and day, which apply to one basket only. */
export function forgetDelivery(): void {
  deliveryOptionVar({})
  deliveryNominatedDayIdVar('')
}

/** Whether the current basket has just been created and was not read yet. */
export const isNewBasket = (): boolean =>
  opening.unverifiedId !== undefined && opening.unverifiedId === status.get().basketId

/** Whether a basket may be given up: not if it is new and still unread, nor if an open payment may restore it. */
const mayBeReset = (basketId: string | null): boolean =>
  basketId !== opening.unverifiedId && !mayBasketReturn(basketId)

/**
 * Replaces a basket that was ordered or is gone with a new one. It does nothing if that is not the current basket, or
 * if it may not be reset.
 */
export function resetBasket(basketId: string | null = status.get().basketId): void {
  if (basketId !== status.get().basketId || !mayBeReset(basketId)) return
  const meta = { basketId: forgetBasket() }
  if (!meta.basketId) return
  logInfo({ scope: 'Basket', message: 'Resetting basket', meta })
  trackOpening(adoptNewBasket(createBasket()))
  forgetDelivery()
}

/**
 * Runs when the signed-in shopper has left, and gives the next person an empty basket. Only a deliberate sign-out detaches
 * the old one from the account: after a sign-in that has lapsed, its shopper will come back to it.
 */
export function leaveBasket(hasSignedOut: boolean): void {
  generation.departure++
  const basketId = forgetBasket()
  forgetDelivery()
  const openNext = async () => {
    const nextId = basketId && hasSignedOut ? await unassignBasket(basketId).catch(() => null) : null
    // The backend may name the old basket, without its owner, but the next person must not get it.
    return nextId && nextId !== basketId ? nextId : createBasket()
  }
  trackOpening(adoptNewBasket(openNext()))
}

type Basket = { id: string | null } | null

/** The basket that a change was sent to, and `generation.basket` at that moment. */
type ChangeTarget = { basketId: string | null; generation: number }

/** The answer to a change was lost and the basket could not be read, so nobody knows whether it was carried out. */
export class Unconfirmed extends Error {}

const waitForOpening = (promise: Promise<unknown>) =>
  within(OPENING_TIMEOUT, () => promise).catch(() => undefined)

/**
 * Sends a mutation for the current basket, once. Changes that share one of the `things`, such as a line's SKU, go out one
 * after the other, and `getVariables` is called when the turn has come. The basket is read afterwards even after a failure,
 * because the change may have arrived anyway, or the basket may be gone. It also rejects if the shopper left before it
 * could be sent, or if another basket has become the current one by the time of the response. `error` holds the errors
 * beside the basket.
 *
 * If the answer was lost, that read decides: `findDone` returns what the caller needs if the basket shows the change. If the
 * basket cannot be read either, this rejects with `Unconfirmed`. After `limit` milliseconds the answer counts as lost.
 *
 * If the basket turns out to be gone, a change that `fitsAnyBasket` is sent once more, to the one that has replaced it.
 */
export function changeBasket<
  Data extends Record<string, Basket>,
  Variables extends { basketId?: string | null },
  Found extends object,
>(
  mutation: TypedDocumentNode<Data, Variables>,
  things: readonly string[],
  getVariables: () => Omit<Variables, 'basketId'>,
  findDone: (basket: NativeBasket) => Found | undefined,
  { limit = WRITE_LIMIT, fitsAnyBasket = false } = {},
): Promise<(NonNullable<Data[keyof Data]> | Found) & { error?: Error }> {
  const startedIn = generation.departure
  let isShown = false
  let read: Promise<BasketRead> | undefined
  let sentTo: string | null = null
  openBasketNow()
  const send = async () => {
    // Another opening may start during the wait, and is awaited too. One that has timed out is not awaited again.
    let awaited: Promise<unknown> | undefined
    while (opening.promise && opening.promise !== awaited) {
      awaited = opening.promise
      await waitForOpening(awaited)
    }
    // There must be no `await` from here to `trackOpening`, or each waiting change would create a basket of its own.
    if (startedIn !== generation.departure) throw new Error('The shopper has left')
    const { basketId } = status.get()
    sentTo = basketId
    const variables = { ...getVariables(), basketId } as Variables
    // Without an id the backend creates a basket for this change, so an earlier attempt to open one is given up.
    if (!basketId) generation.basket++
    const target = { basketId, generation: generation.basket }
    // A step of the checkout can change what the delivery costs.
    const endedBefore = countEndedChanges('basket', 'checkout')
    const sending = within(limit, (signal) => sendWrite(mutation, variables, undefined, signal)).then(
      ({ record, data, error }) => {
        // If another change has ended meanwhile, this response may show the basket as it was before that.
        isShown = data !== undefined && endedBefore === countEndedChanges('basket', 'checkout')
        if (data && isShown) writeAnswer({ query: mutation, variables, data })
        adoptChangedBasket(record.id, target)
        return { ...record, error }
      },
    )
    if (!basketId) trackOpening(sending)
    return sending.catch(async (failure: unknown) => {
      const isRefused = isRequestRefused(failure) || failedStatusOf(failure)
      if (!basketId || isRefused) throw failure
      read = readBasket()
      const { basket } = await read
      if (!basket) throw new Unconfirmed()
      const record = basket.id === basketId ? findDone(basket) : undefined
      if (!record) throw failure
      return { ...record, error: undefined }
    })
  }
  const sendToNextBasket = async (failure: unknown) => {
    const isGoneForGood = isRequestRefused(failure) && isRecordGone(failure) && !mayBasketReturn(sentTo)
    if (!fitsAnyBasket || !isGoneForGood) throw failure
    if (status.get().basketId === sentTo) await (read = readBasket())
    // The refusal was about a product, or the basket could not be read.
    if (status.get().basketId === sentTo) throw failure
    read = undefined
    return send()
  }
  const sendAndRead = () =>
    send()
      .catch(sendToNextBasket)
      .finally(() => void (read ??= readBasket()))
  const parts = things.map((thing) => `basket ${thing}` as const)
  // Otherwise the next change would start from the basket as it was before this one.
  return inTurn(parts, sendAndRead, async () => isShown || read)
}

/**
 * The backend may apply a change to another basket than the one that was sent, which then becomes the current one. This
 * throws instead if the app has moved on to a different basket since sending.
 */
function adoptChangedBasket(changedId: string | null | undefined, target: ChangeTarget): void {
  const { basketId } = status.get()
  if (!changedId || changedId === basketId) return
  if (target.generation !== generation.basket || target.basketId !== basketId) {
    dropFromCache(changedId)
    throw new Error('Another basket is in use by now')
  }
  updateBasketId(changedId)
}
