import { useFragment } from '@apollo/client/react'
import { copyAddress, type Address } from '@/checkout/address'
import { DeliveryMethod, getIDForCheckoutData } from '@/checkout/checkoutRules'
import type { AddDeliveryInformationToCheckoutMutationVariables as Delivery } from '@/checkout/deliverySteps.generated'
import { useAddDeliveryInformationToCheckout } from '@/checkout/useCheckoutMutations'
import { useLocalisation } from '@/regional/locales'
import { present } from '@/utils/present'
import { typedAddress, type ContactFormValues } from '../ContactForm/contactFields'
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
  const { type, contact, address, metadata, instructions, deliveryOption } = data.location ?? {}
  if (type !== DeliveryMethod.DELIVERY || !contact || !address) return undefined
  return { contact, address, metadata, instructions, optionId: deliveryOption?.id }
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

  const save = (address: Address | null, contact: Delivery['contact'], metadata?: Delivery['metadata']) => {
    const { state: _, ...place } = copyAddress(address)
    const sent: Required<Delivery['address']> = { ...place, country }
    return addDeliveryInformationToCheckout(checkoutId, sent, contact, metadata)
  }

  const saveKnown = ({ address, contact, metadata }: SavedAddress) =>
    save(
      address,
      { firstName: contact?.firstName, lastName: contact?.lastName, phoneNumber: contact?.phoneNumber },
      {
        defaultContact: metadata?.defaultContact,
        defaultDelivery: metadata?.defaultDelivery,
        externalId: metadata?.externalId,
      },
    )
  const saveNew = (values: ContactFormValues) => {
    const { firstName, lastName, phoneNumber } = values
    return save(typedAddress(values, country), { firstName, lastName, phoneNumber })
  }
  return { saveKnown, saveNew, status: addDeliveryInformationToCheckoutStatus }
}
