import type { CheckoutItems } from '@/backend/localState'
import { copyAddress, type Address } from '@/checkout/address'

type Partly<T> = { [K in keyof T]?: T[K] | null }
type Place =
  | {
      contact?: Partly<NonNullable<CheckoutItems['billingContact']>> | null
      address?: Partial<Address> | null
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
  billingAddress: copyAddress(location?.address),
})
