/*
 * Answers the queries for a basket and for a checkout from the stored state, and notes the basket
 * that was read in the session.
 */
import { recordOf } from './basket/record'
import { basketWith, checkouts } from './basket/state'
import type { Resolvers } from './core/graphql'

export const baskets = {
  nativeBasket: ({ basketId }: { basketId: string }, { shopper, session, site }) => {
    const basket = recordOf(basketWith(basketId, shopper), site)
    session.orderId = basket.id
    // The template turns the count into text: 3 becomes "3".
    session.basketItems = `${basket.totalItems}`
    return basket
  },

  checkout: ({ checkoutId }: { checkoutId: string }, { shopper }) => {
    const { id, owner } = basketWith(checkouts.current.get(checkoutId), shopper)
    return {
      id: checkoutId,
      basketId: id,
      customer: owner && { customerId: owner.id, ochId: owner.ochId },
    }
  },
} satisfies Resolvers
