import type { CheckoutItems } from '@/backend/localState'
import type { ContactAddress } from '@/checkout/checkoutRules'
import type { ContactFormValues } from '@/smart-components/ContactForm/contactFields'

/** What the form starts with. The place's contact and address, where it is given and has them, go before those of the bill. */
export function getBillingFormValues(
  { billingContact, billingAddress }: CheckoutItems,
  place?: ContactAddress | null,
): ContactFormValues {
  // A whole address at a time: a line that only one of them has would belong to another house.
  const address = place?.address?.addressLine1 ? place.address : billingAddress
  return {
    firstName: place?.contact?.firstName || billingContact?.firstName || '',
    lastName: place?.contact?.lastName || billingContact?.lastName || '',
    phoneNumber: place?.contact?.phoneNumber || billingContact?.phoneNumber || '',
    houseNumber: address?.addressLine1 ?? '',
    streetName: address?.addressLine2 ?? '',
    townCity: address?.city ?? '',
    postCode: address?.postalCode ?? '',
  }
}

/** What the payment takes along. */
export const getBillingDetails = (values: ContactFormValues, country: string) => ({
  billingContact: {
    firstName: values.firstName,
    lastName: values.lastName,
    phoneNumber: values.phoneNumber,
  },
  billingAddress: {
    addressLine1: values.houseNumber,
    addressLine2: values.streetName,
    addressLine3: '',
    city: values.townCity,
    country,
    postalCode: values.postCode,
    state: '',
  },
})
