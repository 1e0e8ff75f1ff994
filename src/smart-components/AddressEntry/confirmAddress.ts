import type { FormHandle } from '@/forms/formHandle'
import { translateTemplate } from '@/regional/translation'
import type { ContactFormValues } from '../ContactForm/contactFields'
import type { AddressLookupValues } from './AddressLookupForm'

const contactFields = ['firstName', 'lastName', 'phoneNumber'] as const
const addressFields = ['houseNumber', 'townCity', 'postCode'] as const

/**
 * What the button of an `AddressEntry` does: submits the contact form if all is well, and tells whether it was. While the
 * search takes the place of the address fields, their messages are seen by nobody: one at the search stands for them.
 */
export async function confirmAddress(
  contactForm: FormHandle<ContactFormValues> | null,
  lookupForm: FormHandle<AddressLookupValues> | null,
): Promise<boolean> {
  if (!contactForm) return false
  const errors = await contactForm.validate()
  // Whoever is searching does not mean the address that was picked before, which the hidden fields still hold.
  const isAddressWrong = addressFields.some((name) => errors[name]) || Boolean(lookupForm?.values.query)
  lookupForm?.setErrors(isAddressWrong ? { query: translateTemplate`Please enter a valid address` } : {})
  if (isAddressWrong || contactFields.some((name) => errors[name])) {
    // It may have been scrolled away, and its message with it.
    const firstWrong = [...contactFields, ...(lookupForm ? [] : addressFields)].find((name) => errors[name])
    if (firstWrong) contactForm.focus(firstWrong)
    return false
  }
  await contactForm.submitForm()
  return true
}
