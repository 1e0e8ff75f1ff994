import { inTurn, isChanging } from '@/backend/changes'
import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { isRequestRefused } from '@/backend/failures'
import { NativeBasketItemStatusAvailability as Outcome } from '@/backend/generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { getShopperGeneration } from '@/backend/session'
import { mayBasketReturn } from '@/checkout/paymentJournal'
import { eventBus } from '@/events/eventBus'
import { isRouteOpen } from '@/navigation/service/openAnew'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { present } from '@/utils/present'
import { buildAddToBasketMessage, failedStatusOf, inputOf, outcomeOf } from './addingRules'
import type { NativeBasket, NativeBasketItem } from './basketState'
import { latestRead, readBasket, updateBasketId } from './currentBasket'
import { fetchBasket, isRecordGone } from './fetchBasket'
import {
  CARD,
  EARLIER_PRODUCTS,
  forgetEarlierBasketsOf,
  earlierBasketsOf,
  settle,
  thingsIn,
} from './earlierBaskets'
import { getBasketQuantities, sendProducts } from './useAddToBasket'
import { addCard, addCode, Errors } from './useNativeBasketMutations'

/** The checkout waits for what is on its way, so nothing may take longer than this many milliseconds. */
const LIMIT = 10_000

/** Returns undefined if the basket is gone for good, and rejects if that cannot be established. */
async function readEarlier(basketId: string): Promise<NativeBasket | undefined> {
  const { basket, failure } = await fetchBasket(basketId)
  if (!basket && (!isRecordGone(failure) || mayBasketReturn(basketId))) throw failure
  return basket
}

/** Makes an earlier basket the current one, and waits until it has been read, which gives its id the time to be stored. */
async function takeUp(basket: NativeBasket): Promise<void> {
  const basketId = basket.id ?? ''
  // Otherwise the page would be empty until the basket has been read again.
  graphqlClient.writeQuery({
    query: GetBasketDocument,
    variables: { basketId },
    data: { nativeBasket: basket },
  })
  updateBasketId(basketId)
  await readBasket()
}

/** Adds a product, and returns the reason if that was not possible, or only in part. */
async function addLine(line: NativeBasketItem): Promise<string | undefined> {
  const check = () => {
    const isHeld = getBasketQuantities().some((held) => held?.id === line.id)
    if (isHeld) throw new Error('The shopper has added it meanwhile')
  }
  const answer = await sendProducts([inputOf(line)], check, LIMIT)
  const outcome = outcomeOf(answer, line.id)
  return outcome && outcome !== Outcome.Added ? buildAddToBasketMessage(outcome) : undefined
}

/** A thing is settled once it was added or refused. Any other failure may pass, so it is tried again later. */
type Result = { isSettled: boolean; refusal?: string }

/** Adds one thing from an earlier basket to the current one. */
async function add(thing: string, { items, oclCard }: NativeBasket): Promise<Result> {
  const line = present(items).find(({ id }) => id === thing)
  const send = async () => {
    if (line) return addLine(line)
    if (thing !== CARD) await addCode(thing, (await latestRead()).basket?.oclCard?.cardNumber, LIMIT)
    else if (oclCard?.cardNumber && oclCard.cardStatus !== 'REMOVED') await addCard(oclCard.cardNumber, LIMIT)
    return undefined
  }
  const settled = (reason?: string): Result => ({
    isSettled: true,
    refusal: reason && [line ? line.name : thing, reason].filter(Boolean).join(': '),
  })
  return send().then(settled, (failure: unknown) => {
    const status = failedStatusOf(failure)
    const warning = failure instanceof Errors ? failure.errors[0] : undefined
    if (!warning && !status && !isRequestRefused(failure)) return { isSettled: false }
    if (line) return settled(buildAddToBasketMessage(status))
    return settled(warning?.description ?? translateTemplate`Something went wrong`)
  })
}

/**
 * Adds what the current basket lacks of the shopper's earlier ones, one thing after the other, and says what has come of it.
 * It rejects if something is still missing. It can then be called again, and goes on from there.
 */
export async function returnProducts(userId: string): Promise<void> {
  const generation = getShopperGeneration()
  const hasLeft = () => generation !== getShopperGeneration()
  /** Call this after waiting and before noting anything: after a deliberate sign-out nothing of the shopper may be stored. */
  const checkShopper = () => {
    if (hasLeft()) throw new Error('The shopper has left')
  }
  const check = () => {
    checkShopper()
    // Nobody may pay for a product unseen.
    if (isRouteOpen(MainStackScreens.CHECKOUT) || isChanging(EARLIER_PRODUCTS))
      throw new Error('The basket is at the checkout')
  }
  check()
  const baskets = [...earlierBasketsOf(userId)].reverse()
  const earlier = present(await Promise.all(baskets.map(({ id }) => readEarlier(id))))
  const { basket: current, failure } = await readBasket()
  if (!current) throw failure
  check()

  const [latest] = earlier
  const isUntouched = !thingsIn(current).length && baskets.every(({ settled }) => !settled.length)
  // A first product on its way would be lost with the basket that it was sent to.
  const isReplaced = latest && isUntouched && !isChanging('basket')
  if (isReplaced) await takeUp(latest)
  checkShopper()
  settle(userId, thingsIn(isReplaced ? latest : current))

  const refusals: string[] = []
  const tell = () => {
    const inHand = present(current.items).map(({ id }) => id)
    const brought = earlier.flatMap(({ items }) => present(items)).filter(({ id }) => !inHand.includes(id))
    const isBack = getBasketQuantities().some((line) => brought.some(({ id }) => id === line?.id))
    const messages = [isBack && translateTemplate`Products from your earlier basket are back`, ...refusals]
    if (messages.some(Boolean)) eventBus.emit('basketReturned', messages.filter(Boolean).join('. '))
  }
  let isComplete = true
  try {
    for (const basket of earlier)
      for (const thing of thingsIn(basket)) {
        const wasSettled = earlierBasketsOf(userId).some(
          ({ id, settled }) => id === basket.id && settled.includes(thing),
        )
        if (wasSettled) continue
        check()
        const { isSettled, refusal } = await inTurn([EARLIER_PRODUCTS], () => add(thing, basket))
        // The page only shows a basket that was read whole. If it cannot be read, a refusal was not about the thing.
        const read = await latestRead()
        if (!read.basket) throw read.failure
        checkShopper()
        if (isSettled) settle(userId, [thing])
        else isComplete = false
        if (refusal) refusals.push(refusal)
      }
    if (!isComplete) throw new Error('Something could not be added yet')
    forgetEarlierBasketsOf(userId)
  } finally {
    // If a checkout has interrupted this, the shopper must know what is in it.
    if (!hasLeft()) tell()
  }
}
