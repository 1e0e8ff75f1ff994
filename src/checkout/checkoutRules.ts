import { createCacheIdRef } from '@/backend/cacheTypePolicies'
import type { CheckoutItems } from '@/backend/localState'
import type { Maybe } from '@/utils/present'

export const CHECKOUT_TYPE_NAME = 'Checkout'
export const getIDForCheckoutData = createCacheIdRef(CHECKOUT_TYPE_NAME)

/** The ways an order reaches the shopper. These are the values of `type` in a checkout's location. */
export const DeliveryMethod = { DELIVERY: 'DELIVERY', STORE: 'STORE' } as const
export type DeliveryMethod = (typeof DeliveryMethod)[keyof typeof DeliveryMethod]

type Text = Maybe<string>

export type Contact = { firstName?: Text; lastName?: Text; phoneNumber?: Text }
type Address = { addressLine1?: Text; addressLine2?: Text; city?: Text; postalCode?: Text }
/** A recipient and their address. */
export type ContactAddress = { contact?: Maybe<Contact>; address?: Maybe<Address> }

/**
 * A checkout's location. Fields are optional because queries select different ones, and a store has others than a home.
 */
type Location = {
  type?: Text
  contact?: object | null
  deliveryOption?: { id?: Text; label?: Text } | null
  address?: Address | null
  storeDetails?: { storeId?: Text; name?: Text; address?: Text; storeAddress?: Address | null } | null
}
type MaybeLocation = Maybe<Location>
type Checkout = Maybe<{ customer?: { email?: Text } | null; location?: MaybeLocation }>

export const isCustomerEmailCompleted = (checkout: Checkout): boolean =>
  Boolean(checkout?.customer?.email?.trim())

export function isDeliveryInfoCompleted(checkout: Checkout): boolean {
  const { type, contact, address, deliveryOption } = checkout?.location ?? {}
  return type !== DeliveryMethod.STORE && Boolean(contact && address && deliveryOption)
}

export function isCollectionInfoCompleted(checkout: Checkout): boolean {
  const { type, contact, storeDetails, deliveryOption } = checkout?.location ?? {}
  return type !== DeliveryMethod.DELIVERY && Boolean(contact && storeDetails && deliveryOption)
}

export const isBillingInfoCompleted = (billing: Partial<CheckoutItems> | null | undefined): boolean =>
  Boolean(billing?.billingAddress && billing.billingContact)

const isStore = (location: MaybeLocation) => location?.type === DeliveryMethod.STORE

/** Returns the address of the store, or the delivery address. */
export const getAddressDataForLocation = (location: MaybeLocation): Maybe<Address> =>
  isStore(location) ? location?.storeDetails?.storeAddress : location?.address

/** Summarises the address in one line. */
export function getAddressSummaryForLocation(location: MaybeLocation): string {
  if (isStore(location)) return location?.storeDetails?.address ?? ''
  const { addressLine1, postalCode } = location?.address ?? {}
  return `${[addressLine1, postalCode].filter(Boolean).join(', ')}...`
}

/** Joins the parts of the address that are not empty, one per line. */
export const joinFullAddressSummary = (address: Maybe<Address>): string =>
  [address?.addressLine1, address?.addressLine2, address?.city, address?.postalCode]
    .filter((line) => line?.trim())
    .join('\n')

export const getLabelForDispatchMethod = (location: MaybeLocation): string =>
  (isStore(location) ? location?.storeDetails?.name : location?.deliveryOption?.label) || '...'

/** Ignores how a text is written, as the backend may tidy up a postcode or a name. */
const lettersOf = (text: unknown) => `${text as string}`.toLowerCase().replace(/[\s.,'-]/g, '')

/** Whether a saved record has the same texts as `chosen`. What is missing on either side does not matter. */
export const agrees = (saved: object, chosen: object): boolean =>
  Object.entries(chosen).every(([name, text]: [string, unknown]) => {
    const held = (saved as Record<string, unknown>)[name]
    if (!text || !held) return true
    return typeof text === 'object' ? agrees(held, text) : lettersOf(held) === lettersOf(text)
  })
