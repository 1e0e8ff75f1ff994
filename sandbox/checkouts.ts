/*
 * Opens checkouts for baskets and records who the customer is. The lookups go through
 * checkoutWith, which applies the basket's own access check, and identify then changes the stored
 * checkout in place and returns it.
 */
import { basketWith, checkouts, openCheckout, type Checkout } from './basket/state'
import type { Resolvers } from './core/graphql'
import { notFound } from './core/refusals'
import type { Shopper } from './shoppers'

type Identity = { email?: string | null; customerId?: string | null; ochId?: string | null }

/** Whoever may not see the basket may not see its checkout either. */
function checkoutWith(id: string, shopper?: Shopper): Checkout {
  const open = checkouts.current.get(id)
  if (!open) throw notFound('The checkout')
  // Called for its check alone; the basket isn't needed.
  basketWith(open.basketId, shopper)
  return open
}

/** Only what is given changes. */
function identify(open: Checkout, { email, customerId, ochId }: Identity = {}) {
  // Null, undefined and empty values are dropped, so an e-mail sent with a null customerId leaves
  // the known customerId alone.
  const given = Object.entries({ email, customerId, ochId }).filter(([, value]) => value)
  Object.assign(open.customer, Object.fromEntries(given))
  return open
}

export const checkoutSteps = {
  checkout: ({ checkoutId }: { checkoutId: string }, { shopper }) => checkoutWith(checkoutId, shopper),

  createCheckout: ({ basketId, identity }: { basketId: string; identity?: Identity }, { shopper }) => {
    const basket = basketWith(basketId, shopper)
    // A basket that already has an owner keeps it.
    basket.owner ??= shopper
    return identify(openCheckout(basketId), identity)
  },

  addCustomerIdentity: ({ checkoutId, identity }: { checkoutId: string; identity: Identity }, { shopper }) =>
    identify(checkoutWith(checkoutId, shopper), identity),
} satisfies Resolvers
