import type { BillingAddressInput } from '@/backend/generated'
import type { Maybe } from '@/utils/present'

/**
 * An address as the backend accepts it for the invoice, which often gets the address of the delivery. With a field that it
 * does not know, the backend would refuse the order after the payment was taken. So a field that only deliveries have is
 * sent beside these: see `useSaveAddress`.
 */
export type Address = Record<keyof BillingAddressInput, string | null>

/** Copies these fields and nothing else, because a cached address also has a `__typename`, which the backend refuses. */
export const copyAddress = (address: Maybe<Partial<Address>>): Address => ({
  addressLine1: address?.addressLine1 ?? null,
  addressLine2: address?.addressLine2 ?? null,
  addressLine3: address?.addressLine3 ?? null,
  city: address?.city ?? null,
  state: address?.state ?? null,
  postalCode: address?.postalCode ?? null,
  country: address?.country ?? null,
})
