/*
 * Lists the places where an order can be collected and records the chosen one. A choice is written
 * in two places that must agree: the basket's delivery, which sets the charge, and the checkout's
 * location.
 */
import { GraphQLError } from 'graphql'
import { checkoutWith } from '../basket/state'
import type { Resolvers } from '../core/graphql'
import { collectionOptionsAround, collectionOptionWith, type CollectionQuery } from './collectionOptions'

type Around = { checkoutId: string; query?: CollectionQuery | null; skuId?: string | null }
type Choice = { checkoutId: string; optionId: string; contact: object }

export const collectionSteps = {
  /** Who only looks for a product in the stores has no checkout. */
  checkoutCollectionOptions: ({ checkoutId, query, skuId }: Around, request) => {
    // The result isn't used; the call is made for what checkoutWith refuses.
    if (checkoutId) checkoutWith(checkoutId, request.shopper)
    return collectionOptionsAround(query ?? {}, request.site, skuId)
  },

  /** It takes the place of an address, and its charge that of the delivery's. */
  selectCollectionOption: ({ checkoutId, optionId, contact }: Choice, request) => {
    const { checkout, basket } = checkoutWith(checkoutId, request.shopper)
    const option = collectionOptionWith(optionId, request.site)
    // Thrown before the writes below, so a bad choice changes nothing.
    if (!option) throw new GraphQLError('It cannot be collected there.')
    // The store's details go beside the delivery option in the location, not inside it.
    const { storeDetails, ...deliveryOption } = option
    basket.delivery = { id: option.id, price: Number(option.price.amount) }
    checkout.location = {
      __typename: 'CheckoutStoreLocation',
      type: 'STORE',
      contact,
      deliveryOption: { ...deliveryOption, optionId },
      storeDetails,
    }
    return checkout
  },
} satisfies Resolvers
