import { getShopperGeneration } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { getBasketStatus, readBasket, resetBasket } from '@/basket/currentBasket'
import { isBasketGone } from '@/basket/fetchBasket'
import { present } from '@/utils/present'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { findOrder } from './findOrder'
import { getOpenPayments, isConcluded } from './paymentJournal'
import { settleOpenPayment, type Outcome } from './paymentOutcome'

/**
 * Names what is gone when a checkout can never be paid: another checkout consumed the basket, or one of them expired.
 */
export type Lost = 'basket' | 'checkout'

export type Check =
  /** An earlier payment has led to an order, or is pending. It may belong to another checkout of this shopper. */
  | { outcome: Outcome; checkoutId: string; basketId: string }
  /** The outcome of an earlier payment has been shown meanwhile. */
  | { isOver: true }
  | { lost: Lost }
  /** `items` names the products that are no longer available. */
  | { error: CompleteCheckoutErrorCode; items: string[] }
  | { basket: NativeBasket }

const failed = (error: CompleteCheckoutErrorCode, items: string[] = []) => ({ error, items })

/** Settles the shopper's open payments, one after the other. Returns undefined if none of them stands any more. */
async function settleEarlierPayments(): Promise<Check | undefined> {
  for (const payment of getOpenPayments()) {
    const { checkoutId, basketId } = payment
    const outcome = await settleOpenPayment(payment)
    if (isConcluded(checkoutId)) return { isOver: true }
    if (outcome.is === 'open') return failed(outcome.error)
    if (outcome.is !== 'failed') return { outcome, checkoutId, basketId }
  }
  return undefined
}

/**
 * Runs right before each payment. It settles earlier payments, checks with the backend that there is no order yet, and
 * returns the up-to-date basket if all its items are available.
 */
export async function checkBeforePaying(checkoutId: string, basketId: string): Promise<Check> {
  // A payment that was pending at the bank uses the basket up until it is given back, so this comes first.
  const earlier = await settleEarlierPayments()
  if (earlier) return earlier

  const generation = getShopperGeneration()
  const [order, { basket, failure }] = await Promise.all([
    findOrder(checkoutId).then(
      (orderId) => ({ orderId, isGone: false }),
      (reason: unknown) => ({ orderId: undefined, isGone: isBasketGone(reason) }),
    ),
    readBasket({ keepsLost: true }),
  ])
  // If the session has ended meanwhile, the checkout and the basket only look gone, because a guest cannot see them.
  if ((order.orderId === undefined && !order.isGone) || generation !== getShopperGeneration())
    return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  if (order.orderId) return { outcome: { is: 'ordered', orderId: order.orderId }, checkoutId, basketId }
  if (isBasketGone(failure)) resetBasket(basketId)
  if (getBasketStatus().basketId !== basketId) return { lost: 'basket' }
  if (order.isGone) return { lost: 'checkout' }
  const lines = present(basket?.items)
  if (!basket || !lines.length) return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  const missing = lines.filter(({ isAvailable }) => isAvailable === false)
  if (!missing.length) return { basket }
  return failed(
    CompleteCheckoutErrorCode.ITEM_IS_NOT_AVAILABLE,
    missing.flatMap(({ name }) => name ?? []),
  )
}
