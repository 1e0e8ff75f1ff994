import { Platform, type TextInputProps } from 'react-native'

type Autofill = Pick<TextInputProps, 'keyboardType' | 'autoCapitalize'> & {
  textContentType: TextInputProps['textContentType']
  autoCompleteType: TextInputProps['autoComplete']
}

const isBrowser = Platform.OS === 'web'

/**
 * Spread one of these on a text field to get the right autofill suggestions and keyboard. iOS reads the first property;
 * Android and browsers read the second, though they use different values for the parts of an address.
 */
export const autofill = {
  firstName: { textContentType: 'givenName', autoCompleteType: 'given-name' },
  lastName: { textContentType: 'familyName', autoCompleteType: 'family-name' },
  phoneNumber: { textContentType: 'telephoneNumber', autoCompleteType: 'tel', keyboardType: 'phone-pad' },
  email: {
    textContentType: 'username',
    autoCompleteType: 'email',
    keyboardType: 'email-address',
    autoCapitalize: 'none',
  },
  addressLine1: {
    textContentType: 'streetAddressLine1',
    autoCompleteType: isBrowser ? 'address-line1' : 'street-address',
  },
  addressLine2: {
    textContentType: 'streetAddressLine2',
    autoCompleteType: isBrowser ? 'address-line2' : 'postal-address-extended',
  },
  town: {
    textContentType: 'addressCity',
    // The types lack the browsers' value for a town, so it needs a cast.
    autoCompleteType: isBrowser ? ('address-level2' as 'street-address') : 'postal-address-locality',
  },
  postcode: { textContentType: 'postalCode', autoCompleteType: 'postal-code' },
} as const satisfies Record<string, Autofill>
