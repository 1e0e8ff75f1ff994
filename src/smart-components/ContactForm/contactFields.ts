import { check, object, pipe, regex, string } from 'valibot'
import type { Address } from '@/checkout/address'
import type { ContactAddress } from '@/checkout/checkoutRules'
import { filledIn } from '@/forms/rules'
import { translateTemplate } from '@/regional/translation'
import { getPhoneNumberRegex, getPostcodeRegex, getPostCodeTransform } from '@/forms/countryRules'

/** The house number and street fields are simply the two lines of an address, whatever they contain. */
export const ContactFormFields = {
  FIRST_NAME: 'firstName',
  LAST_NAME: 'lastName',
  HOUSE_NUMBER: 'houseNumber',
  POSTCODE: 'postCode',
  STREET_NAME: 'streetName',
  TOWN_CITY: 'townCity',
  PHONE_NUMBER: 'phoneNumber',
} as const
export type ContactFormField = (typeof ContactFormFields)[keyof typeof ContactFormFields]
export type ContactFormValues = Record<ContactFormField, string>

export const emptyContact: ContactFormValues = {
  firstName: '',
  lastName: '',
  houseNumber: '',
  postCode: '',
  streetName: '',
  townCity: '',
  phoneNumber: '',
}

/** Returns what the form shows of a contact and an address. */
export const formValuesOf = ({ contact, address }: ContactAddress): ContactFormValues => ({
  firstName: contact?.firstName ?? '',
  lastName: contact?.lastName ?? '',
  phoneNumber: contact?.phoneNumber ?? '',
  houseNumber: address?.addressLine1 ?? '',
  streetName: address?.addressLine2 ?? '',
  townCity: address?.city ?? '',
  postCode: address?.postalCode ?? '',
})

/** Returns the address that was typed in. */
export const typedAddress = (values: ContactFormValues, country: string): Address => ({
  addressLine1: values.houseNumber,
  addressLine2: values.streetName,
  addressLine3: '',
  city: values.townCity,
  state: '',
  postalCode: values.postCode,
  country,
})

/** The address is always required, even while its fields are hidden. */
export function contactRules(countryCode: string) {
  const tidied = getPostCodeTransform(countryCode)
  const isPostcode = (text: string) => getPostcodeRegex(countryCode).test(tidied(text.trim().toUpperCase()))
  return object({
    firstName: filledIn(),
    lastName: filledIn(),
    houseNumber: filledIn(),
    postCode: pipe(string(), check(isPostcode, translateTemplate`Please enter a valid postcode`)),
    streetName: string(),
    townCity: filledIn(),
    phoneNumber: pipe(
      string(),
      regex(getPhoneNumberRegex(countryCode), translateTemplate`Please enter a valid phone number`),
    ),
  })
}
