import { getShopperGeneration } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { getBasketStatus, readBasket, resetBasket } from '@/basket/currentBasket'
import { isRecordGone } from '@/basket/fetchBasket'
import { present } from '@/utils/present'
import { isTooLate } from './chosenDay'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { findOrder } from './findOrder'
import { getOpenPayments, isConcluded } from './paymentJournal'
import { giveBackRest, settleOpenPayment, type Outcome } from './paymentOutcome'

/**
 * Names what is gone when a checkout can never be paid: another checkout consumed the basket, or one of them expired.
 */
export type Lost = 'basket' | 'checkout'

export type Check =
  /** An earlier payment has led to an order, or is pending. It may belong to another checkout of this shopper. */
  | { is: 'paid'; outcome: Outcome; checkoutId: string; basketId: string }
  /** The outcome of an earlier payment has been shown meanwhile. */
  | { is: 'over' }
  | { is: 'lost'; lost: Lost }
  /** `items` names the products that are no longer available. */
  | { is: 'failed'; error: CompleteCheckoutErrorCode; items: string[] }
  | { is: 'payable'; basket: NativeBasket }

const failed = (error: CompleteCheckoutErrorCode, items: string[] = []): Check => ({
  is: 'failed',
  error,
  items,
})

/** Settles the shopper's open payments, one after the other. Returns undefined if they may pay again. */
async function settleEarlierPayments(): Promise<Check | undefined> {
  giveBackRest()
  for (const payment of getOpenPayments()) {
    const { checkoutId, basketId } = payment
    const outcome = await settleOpenPayment(payment)
    if (isConcluded(checkoutId)) return { is: 'over' }
    if (outcome.is === 'open') return failed(outcome.error)
    if (outcome.is !== 'failed') return { is: 'paid', outcome, checkoutId, basketId }
  }
  return undefined
}

/**
 * Runs right before each payment. It settles earlier payments, checks with the backend that there is no order yet, and
 * returns the up-to-date basket if all its items are available and can still arrive on the chosen day.
 */
export async function checkBeforePaying(checkoutId: string, basketId: string): Promise<Check> {
  // A payment that was pending at the bank uses the basket up until it is given back, so this comes first.
  const earlier = await settleEarlierPayments()
  if (earlier) return earlier

  const generation = getShopperGeneration()
  const [order, { basket, failure }] = await Promise.all([
    findOrder(checkoutId),
    readBasket({ keepsLost: true }),
  ])
  // If the session has ended meanwhile, the checkout and the basket only look gone, because a guest cannot see them.
  if (order.is === 'unknown' || generation !== getShopperGeneration())
    return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  if (order.is === 'ordered') return { is: 'paid', outcome: order, checkoutId, basketId }
  if (isRecordGone(failure)) resetBasket(basketId)
  if (getBasketStatus().basketId !== basketId) return { is: 'lost', lost: 'basket' }
  if (order.is === 'gone') return { is: 'lost', lost: 'checkout' }
  const lines = present(basket?.items)
  if (!basket || !lines.length) return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  const missing = lines.filter(({ isAvailable }) => isAvailable === false)
  if (!missing.length && isTooLate(checkoutId))
    return failed(CompleteCheckoutErrorCode.DELIVERY_OR_COLLECTION_DETAILS_INCOMPLETE)
  if (!missing.length) return { is: 'payable', basket }
  return failed(
    CompleteCheckoutErrorCode.ITEM_IS_NOT_AVAILABLE,
    missing.flatMap(({ name }) => name ?? []),
  )
}
