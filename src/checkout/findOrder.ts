import { graphqlClient } from '@/backend/graphqlClient'
import { within } from '@/backend/timeLimit'
import { fetchBasket, isBasketGone } from '@/basket/fetchBasket'
import { GetCheckoutOrderDetailsDocument } from './orderDetails.generated'

// Asks the backend whether a checkout has led to an order. Nobody else can say so: a response can be lost after the
// order was placed, a payment page can be closed halfway, and anybody can write a link that says "paid".

/** The backend has answered without the checkout, and without an error. */
class NoCheckout extends Error {
  constructor() {
    super('Nothing is known of the checkout')
  }
}

/** Fetches the id of a checkout's order, or null if there is none. It rejects if the backend does not say. */
export async function findOrder(checkoutId: string): Promise<string | null> {
  const orderQuery = { query: GetCheckoutOrderDetailsDocument, variables: { checkoutId } }
  const { data } = await graphqlClient.query({
    ...orderQuery,
    // A response without the checkout would erase it from the cache, and so from the screen.
    fetchPolicy: 'no-cache',
    // An identical query that is already in flight may have been answered before the order was placed.
    context: { queryDeduplication: false },
  })
  if (!data?.checkout) throw new NoCheckout()
  graphqlClient.writeQuery({ ...orderQuery, data })
  return data.checkout.orderId
}

/** The app waits this many milliseconds for the backend to name the order of a payment. */
export const ORDER_TIMEOUT = 10_000
/** The pauses between the questions of `awaitOrder`, in milliseconds. */
const PAUSES = [1000, 2000, 4000]

const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/**
 * Asks several times, because an order may be placed after the gateway has given up waiting for it, and the payment
 * service may tell the shopper before the backend. Only the last answer can say that there is none.
 */
export const awaitOrder = (checkoutId: string): Promise<string | null> =>
  within(ORDER_TIMEOUT, async () => {
    for (const time of PAUSES) {
      const orderId = await findOrder(checkoutId).catch(() => null)
      if (orderId) return orderId
      await pause(time)
    }
    return findOrder(checkoutId)
  })

/** Checkout and basket are both gone, so nobody can say whether an order has used them up. */
export class NothingLeft extends Error {
  constructor() {
    super('The checkout and its basket are gone')
  }
}

/**
 * Like `findOrder`, also for a checkout that may have expired. Its basket tells then, because an order would have used
 * it up. Rejects with `NothingLeft` if that is gone too.
 */
export async function findOrderOrBasket(
  { checkoutId, basketId }: { checkoutId: string; basketId: string },
  find = findOrder,
): Promise<string | null> {
  try {
    return await find(checkoutId)
  } catch (failure) {
    if (!isBasketGone(failure) && !(failure instanceof NoCheckout)) throw failure
    const { basket, failure: reason } = await fetchBasket(basketId)
    if (basket) return null
    throw isBasketGone(reason) ? new NothingLeft() : reason
  }
}
