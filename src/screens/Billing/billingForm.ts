import type { CheckoutItems } from '@/backend/localState'
import type { ContactAddress } from '@/checkout/checkoutRules'
import {
  formValuesOf,
  typedAddress,
  type ContactFormValues,
} from '@/smart-components/ContactForm/contactFields'

/**
 * Returns the form's initial values. The contact and address of `place`, where it has them, take precedence over the
 * billing details.
 */
export function getBillingFormValues(
  { billingContact, billingAddress }: CheckoutItems,
  place?: ContactAddress | null,
): ContactFormValues {
  // The address is taken as a whole: mixing the lines of two addresses would give a wrong one.
  const address = place?.address?.addressLine1 ? place.address : billingAddress
  const contact = {
    firstName: place?.contact?.firstName || billingContact?.firstName,
    lastName: place?.contact?.lastName || billingContact?.lastName,
    phoneNumber: place?.contact?.phoneNumber || billingContact?.phoneNumber,
  }
  return formValuesOf({ contact, address })
}

/** Converts the form's values into the billing details that are submitted with the payment. */
export const getBillingDetails = (values: ContactFormValues, country: string) => ({
  billingContact: {
    firstName: values.firstName,
    lastName: values.lastName,
    phoneNumber: values.phoneNumber,
  },
  billingAddress: typedAddress(values, country),
})
