import { GetBasketDocument } from '@/backend/documents/GetBasket.generated'
import { graphqlClient } from '@/backend/graphqlClient'
import { currentShopper } from '@/backend/session'
import type { NativeBasket } from '@/basket/basketState'
import { isBasketGone, resetBasket } from '@/basket/currentBasket'
import { present } from '@/utils/present'
import { CompleteCheckoutErrorCode } from './completeCheckoutErrorCode'
import { findOrder, takeBackHeld } from './paymentOutcome'

/** What a checkout lacks that can never be paid: another one has used its basket up, or one of the two has expired. */
export type Lost = 'basket' | 'checkout'

export type Check =
  /** The checkout is paid already. */
  | { orderId: string }
  | { lost: Lost }
  /** With the names of the items that cannot be had any more. */
  | { error: CompleteCheckoutErrorCode; items: string[] }
  | { basket: NativeBasket }

const basketQuestion = (basketId: string) => ({ query: GetBasketDocument, variables: { basketId } })

async function readAnew(basketId: string): Promise<NativeBasket | null | undefined> {
  const { data } = await graphqlClient.query({
    ...basketQuestion(basketId),
    fetchPolicy: 'network-only',
    context: { queryDeduplication: false },
  })
  return data?.nativeBasket
}

const isGone = (answer: PromiseSettledResult<unknown>) =>
  answer.status === 'rejected' && isBasketGone(answer.reason)

/** What the backend says of a checkout right before it is paid. */
export async function checkBeforePaying(checkoutId: string, basketId: string): Promise<Check> {
  const shopper = currentShopper()
  const [order, firstRead] = await Promise.allSettled([findOrder(checkoutId), readAnew(basketId)])
  const failed = (error: CompleteCheckoutErrorCode, items: string[] = []) => ({ error, items })

  const isCheckoutGone = isGone(order)
  // For a guest there is neither, though both are there for the shopper whose session has ended meanwhile.
  if ((order.status === 'rejected' && !isCheckoutGone) || shopper !== currentShopper())
    return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  if (order.status === 'fulfilled' && order.value) return { orderId: order.value }
  if (!(await takeBackHeld(checkoutId)) && !isCheckoutGone)
    return failed(CompleteCheckoutErrorCode.PAYMENT_FAILED)

  // A payment that waited for the bank had used it up until it was taken back.
  const [read] = isGone(firstRead) ? await Promise.allSettled([readAnew(basketId)]) : [firstRead]
  // An order uses its basket up. Only without one is the basket lost.
  if (isGone(read)) {
    resetBasket(basketId)
    return { lost: 'basket' }
  }
  if (isCheckoutGone) return { lost: 'checkout' }
  const basket = read.status === 'fulfilled' ? read.value : undefined
  const lines = present(basket?.items)
  if (!basket || !lines.length) return failed(CompleteCheckoutErrorCode.GET_BASKET_FAILED)
  const missing = lines.filter(({ isAvailable }) => isAvailable === false)
  // Another way of delivery may have been saved since, and the total been read again.
  if (!missing.length)
    return { basket: graphqlClient.readQuery(basketQuestion(basketId))?.nativeBasket ?? basket }
  return failed(
    CompleteCheckoutErrorCode.ITEM_IS_NOT_AVAILABLE,
    missing.flatMap(({ name }) => name ?? []),
  )
}
