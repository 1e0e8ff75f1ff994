import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { getShopperGeneration } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { isBasketGone, resetBasket } from '@/basket/currentBasket'
import { present } from '@/utils/present'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { findOrder, rollBackHeldPayment } from './paymentOutcome'

/**
 * Names what is gone when a checkout can never be paid: another checkout consumed the basket, or one of them expired.
 */
export type Lost = 'basket' | 'checkout'

export type Check =
  /** The checkout is paid already. */
  | { orderId: string }
  | { lost: Lost }
  /** `items` names the products that are no longer available. */
  | { error: CompleteCheckoutErrorCode; items: string[] }
  | { basket: NativeBasket }

const basketQuery = (basketId: string) => ({ query: GetBasketDocument, variables: { basketId } })

async function fetchBasket(basketId: string): Promise<NativeBasket | null | undefined> {
  const { data } = await graphqlClient.query({
    ...basketQuery(basketId),
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false },
  })
  return data?.nativeBasket
}

const isGone = (answer: PromiseSettledResult<unknown>) =>
  answer.status === 'rejected' && isBasketGone(answer.reason)

/**
 * Runs right before each payment. It checks with the backend that there is no order yet, rolls back a held payment, and
 * returns the up-to-date basket if all its items are available.
 */
export async function checkBeforePaying(checkoutId: string, basketId: string): Promise<Check> {
  const generation = getShopperGeneration()
  const [order, firstRead] = await Promise.allSettled([findOrder(checkoutId), fetchBasket(basketId)])
  const failed = (error: CompleteCheckoutErrorCode, items: string[] = []) => ({ error, items })

  const isCheckoutGone = isGone(order)
  // If the session has ended meanwhile, the checkout and the basket only look gone, because a guest cannot see them.
  if ((order.status === 'rejected' && !isCheckoutGone) || generation !== getShopperGeneration())
    return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  if (order.status === 'fulfilled' && order.value) return { orderId: order.value }
  if (!(await rollBackHeldPayment(checkoutId)) && !isCheckoutGone)
    return failed(CompleteCheckoutErrorCode.PAYMENT_FAILED)

  // A payment that was pending at the bank consumes the basket until it is rolled back, so read it again.
  const [read] = isGone(firstRead) ? await Promise.allSettled([fetchBasket(basketId)]) : [firstRead]
  // An order would also consume the basket, but there is none, so the basket really is lost.
  if (isGone(read)) {
    resetBasket(basketId)
    return { lost: 'basket' }
  }
  if (isCheckoutGone) return { lost: 'checkout' }
  const basket = read.status === 'fulfilled' ? read.value : undefined
  const lines = present(basket?.items)
  if (!basket || !lines.length) return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  const missing = lines.filter(({ isAvailable }) => isAvailable === false)
  // The cache may have a newer total, if another delivery option has been saved since the read.
  if (!missing.length)
    return { basket: graphqlClient.readQuery(basketQuery(basketId))?.nativeBasket ?? basket }
  return failed(
    CompleteCheckoutErrorCode.ITEM_IS_NOT_AVAILABLE,
    missing.flatMap(({ name }) => name ?? []),
  )
}
