import { graphqlClient } from '@/backend/graphqlClient'
import { pause, within } from '@/backend/timeLimit'
import { fetchBasket, isRecordGone } from '@/basket/fetchBasket'
import { GetCheckoutOrderDetailsDocument } from './orderDetails.generated'

// Asks the backend whether a checkout has led to an order. Nobody else can say so: a response can be lost after the
// order was placed, a payment page can be closed halfway, and anybody can write a link that says "paid".

export type OrderAnswer =
  | { is: 'ordered'; orderId: string }
  /** There is no order, at least not yet. */
  | { is: 'none' }
  /** The checkout no longer exists, or does not belong to this shopper. */
  | { is: 'gone' }
  | { is: 'unknown' }

/** Asks once. It never rejects. */
export async function findOrder(checkoutId: string): Promise<OrderAnswer> {
  const orderQuery = { query: GetCheckoutOrderDetailsDocument, variables: { checkoutId } }
  try {
    const { data } = await graphqlClient.query({
      ...orderQuery,
      // A response without the checkout would erase it from the cache, and so from the screen.
      fetchPolicy: 'no-cache',
      // An identical query that is already in flight may have been answered before the order was placed.
      context: { queryDeduplication: false },
    })
    if (!data?.checkout) return { is: 'gone' }
    graphqlClient.writeQuery({ ...orderQuery, data })
    const { orderId } = data.checkout
    return orderId ? { is: 'ordered', orderId } : { is: 'none' }
  } catch (failure) {
    return { is: isRecordGone(failure) ? 'gone' : 'unknown' }
  }
}

/** The app waits this many milliseconds for the backend to name the order of a payment. */
const ORDER_TIMEOUT = 10_000
/** The pauses between the questions of `findLateOrder`, in milliseconds. */
const PAUSES = [1000, 2000, 4000]

/** Asks while the shopper waits. */
export const inTime = <Answer>(ask: () => Promise<Answer>): Promise<Answer | { is: 'unknown' }> =>
  within(ORDER_TIMEOUT, ask).catch(() => ({ is: 'unknown' }))

/**
 * Asks several times, because an order may be placed after the gateway has given up waiting for it, and the payment
 * service may tell the shopper before the backend. Only the last answer can say that there is none.
 */
export async function findLateOrder(checkoutId: string): Promise<OrderAnswer> {
  for (const time of PAUSES) {
    const answer = await findOrder(checkoutId)
    if (answer.is === 'ordered') return answer
    await pause(time)
  }
  return findOrder(checkoutId)
}

/** Like `findLateOrder`, while the shopper waits. */
export const awaitOrder = (checkoutId: string): Promise<OrderAnswer> =>
  inTime(() => findLateOrder(checkoutId))

type Bought = { checkoutId: string; basketId: string }

/**
 * Like `findOrder`, also for a checkout that cannot be read any more. Its basket tells then, because an order would have
 * used it up. 'gone' means that both are gone, so nobody can say whether there is an order.
 */
export async function findOrderOrBasket(
  { checkoutId, basketId }: Bought,
  find = findOrder,
): Promise<OrderAnswer> {
  const answer = await find(checkoutId)
  if (answer.is === 'ordered' || answer.is === 'none') return answer
  const { basket, failure } = await fetchBasket(basketId)
  if (basket) return { is: 'none' }
  return isRecordGone(failure) ? answer : { is: 'unknown' }
}

/**
 * Like `findOrderOrBasket`, for a payment that may wait for the bank, as on a payment page. There is no order then, but
 * the basket is used up.
 */
export async function findOrderOrPending(
  bought: Bought,
  find = findOrder,
): Promise<OrderAnswer | { is: 'pending' }> {
  const answer = await findOrderOrBasket(bought, find)
  if (answer.is !== 'none') return answer
  const { failure } = await fetchBasket(bought.basketId)
  return isRecordGone(failure) ? { is: 'pending' } : answer
}
