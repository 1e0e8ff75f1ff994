import type { CheckoutItems } from '@/backend/localState'

type Partly<T> = { [K in keyof T]?: T[K] | null }
type Place =
  | {
      contact?: Partly<NonNullable<CheckoutItems['billingContact']>> | null
      address?: Partly<NonNullable<CheckoutItems['billingAddress']>> | null
    }
  | null
  | undefined

/** Builds the billing details from the recipient of a home delivery. */
export const billingOf = (location: Place): CheckoutItems => ({
  billingContact: {
    firstName: location?.contact?.firstName ?? null,
    lastName: location?.contact?.lastName ?? null,
    phoneNumber: location?.contact?.phoneNumber ?? null,
  },
  billingAddress: {
    addressLine1: location?.address?.addressLine1 ?? null,
    addressLine2: location?.address?.addressLine2 ?? null,
    addressLine3: location?.address?.addressLine3 ?? null,
    city: location?.address?.city ?? null,
    state: location?.address?.state ?? null,
    postalCode: location?.address?.postalCode ?? null,
    country: location?.address?.country ?? null,
  },
})
