import type { FormHandle } from '@/forms/formHandle'
import { translateTemplate } from '@/regional/translation'
import type { ContactFormValues } from '../ContactForm/contactFields'
import type { AddressLookupValues } from './AddressLookupForm'

const contactFields = ['firstName', 'lastName', 'phoneNumber'] as const
const addressFields = ['houseNumber', 'townCity', 'postCode'] as const

/**
 * Submits the contact form of an `AddressEntry` if it is valid, and returns whether it was. While the search replaces
 * the address fields their errors are hidden, so one error is shown at the search instead.
 */
export async function confirmAddress(
  contactForm: FormHandle<ContactFormValues> | null,
  lookupForm: FormHandle<AddressLookupValues> | null,
): Promise<boolean> {
  if (!contactForm) return false
  const errors = await contactForm.validate()
  // If the shopper has typed a new search, the earlier address in the hidden fields is not the one they want.
  const isAddressWrong = addressFields.some((name) => errors[name]) || Boolean(lookupForm?.values.query)
  lookupForm?.setErrors(isAddressWrong ? { query: translateTemplate`Please enter a valid address` } : {})
  if (isAddressWrong || contactFields.some((name) => errors[name])) {
    // The first invalid field and its message may have been scrolled out of view.
    const firstWrong = [...contactFields, ...(lookupForm ? [] : addressFields)].find((name) => errors[name])
    if (firstWrong) contactForm.focus(firstWrong)
    return false
  }
  await contactForm.submitForm()
  return true
}
