import type { BillingAddressInput } from '@/backend/generated'
import type { Maybe } from '@/utils/present'
import type { WholeAddressFragment } from './deliverySteps.generated'

/** All fields of an address, those that the backend gives us and those that it accepts. */
export type Address = Record<keyof WholeAddressFragment | keyof BillingAddressInput, string | null>

/**
 * Copies the fields of an address and nothing else, because a cached one also has a `__typename`, which the backend refuses.
 * A field that is added to the fragment `WholeAddress` has to be added here too, and then reaches the order.
 */
export const copyAddress = (address: Maybe<Address>): Address => ({
  addressLine1: address?.addressLine1 ?? null,
  addressLine2: address?.addressLine2 ?? null,
  addressLine3: address?.addressLine3 ?? null,
  city: address?.city ?? null,
  state: address?.state ?? null,
  postalCode: address?.postalCode ?? null,
  country: address?.country ?? null,
})
