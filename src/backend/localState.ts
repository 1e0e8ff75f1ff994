import { makeVar } from '@apollo/client'
import type { Address } from '@/checkout/address'

type Text = string | null

/** Billing details typed in at the checkout. They stay on the device until a payment takes them along. */
export type CheckoutItems = {
  billingAddress: Address | null
  billingContact: { firstName: Text; lastName: Text; phoneNumber: Text } | null
}

/** The chosen place for click and collect, and the search that found it. */
export type CollectionCacheItems = {
  collectionId: Text
  searchCriteria: { coordinates: { latitude: number; longitude: number } | null; skuId: Text } | null
  storeId: Text
}

export const checkoutItemsVar = makeVar<CheckoutItems>({ billingAddress: null, billingContact: null })
export const noCollection: CollectionCacheItems = { collectionId: null, searchCriteria: null, storeId: null }
export const collectionCacheItemsVar = makeVar(noCollection)
/** Sku ids, the latest first. */
export const recentlyViewedProductsVar = makeVar<string[]>([])
/** Start of the chosen day's time window. */
export const deliveryNominatedDayIdVar = makeVar('')
/** The id of the chosen delivery option. */
export const deliveryOptionVar = makeVar<{ option?: string }>({})
