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

/** Where the checkout's order goes to. There may be a delivery option before there is an address: that is none yet. */
export function useSelectedAddress(checkoutId: string) {
  const { data } = useFragment({
    fragment: SelectedDeliveryAddressFragmentDocument,
    from: getIDForCheckoutData(checkoutId),
  })
  const { type, contact, address, metadata, instructions } = data.location ?? {}
  if (type !== DeliveryMethod.DELIVERY || !contact || !address) return undefined
  return { contact, address, metadata, instructions }
}

/** Where the account has had orders sent to. What is known already shows while it is asked for anew. */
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

/** Writes the address of the order, a saved or a new one. Both reject when it could not be written. */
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
