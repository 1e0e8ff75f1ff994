import { useFragment } from '@apollo/client/react'
import { DeliveryMethod, getIDForCheckoutData } from '@/checkout/checkoutRules'
import { useAddDeliveryInformationToCheckout } from '@/checkout/useCheckoutMutations'
import { useLocalisation } from '@/regional/locales'
import { present } from '@/utils/present'
import type { ContactFormValues } from '../ContactForm/contactFields'
import {
  SelectedDeliveryAddressFragmentDocument,
  useGetSavedDeliveryAddressesForDeliveryQuery,
  type GetSavedDeliveryAddressesForDeliveryQuery,
} from './homeDelivery.generated'

export type SavedAddress = NonNullable<
  NonNullable<GetSavedDeliveryAddressesForDeliveryQuery['checkoutDeliveryAddresses']>[number]
>

/** Returns the checkout's delivery address. A location that only has a delivery option does not count as one. */
export function useSelectedAddress(checkoutId: string) {
  const { data } = useFragment({
    fragment: SelectedDeliveryAddressFragmentDocument,
    from: getIDForCheckoutData(checkoutId),
  })
  const { type, contact, address, metadata, instructions } = data.location ?? {}
  if (type !== DeliveryMethod.DELIVERY || !contact || !address) return undefined
  return { contact, address, metadata, instructions }
}

/** Returns the account's saved addresses. Cached ones are shown while they are refetched. */
export function useAddressesForDelivery(checkoutId: string, isGuest: boolean) {
  const { data, loading, refetch } = useGetSavedDeliveryAddressesForDeliveryQuery({
    variables: { checkoutId },
    skip: isGuest,
    fetchPolicy: 'cache-and-network',
  })
  const addresses = data?.checkoutDeliveryAddresses
  return {
    addresses: addresses ? present(addresses) : undefined,
    isLoading: loading && !addresses,
    readAgain: () => void refetch(),
  }
}

/** Returns two functions that set the order's address, to a saved or a new one. Both reject if saving fails. */
export function useSaveAddress(checkoutId: string) {
  const { addDeliveryInformationToCheckout, addDeliveryInformationToCheckoutStatus } =
    useAddDeliveryInformationToCheckout()
  // Orders are delivered in the site's own country, whatever a saved address says.
  const { countryCode: country } = useLocalisation().locales

  const saveKnown = ({ address, contact, metadata }: SavedAddress) =>
    addDeliveryInformationToCheckout(
      checkoutId,
      {
        addressLine1: address?.addressLine1,
        addressLine2: address?.addressLine2,
        addressLine3: address?.addressLine3,
        city: address?.city,
        postalCode: address?.postalCode,
        country,
      },
      { firstName: contact?.firstName, lastName: contact?.lastName, phoneNumber: contact?.phoneNumber },
      {
        defaultContact: metadata?.defaultContact,
        defaultDelivery: metadata?.defaultDelivery,
        externalId: metadata?.externalId,
      },
    )
  const saveNew = ({ firstName, lastName, phoneNumber, ...place }: ContactFormValues) =>
    addDeliveryInformationToCheckout(
      checkoutId,
      {
        addressLine1: place.houseNumber,
        addressLine2: place.streetName,
        addressLine3: '',
        city: place.townCity,
        postalCode: place.postCode,
        country,
      },
      { firstName, lastName, phoneNumber },
    )
  return { saveKnown, saveNew, status: addDeliveryInformationToCheckoutStatus }
}
