import { Platform, type TextInputProps } from 'react-native'

type Autofill = Pick<TextInputProps, 'keyboardType' | 'autoCapitalize'> & {
  textContentType: TextInputProps['textContentType']
  autoCompleteType: TextInputProps['autoComplete']
}

const isBrowser = Platform.OS === 'web'

/**
 * Spread on a text field: says what belongs there, so that phone and browser can offer the shopper's own, and the keys for it. iOS reads the
 * first member, Android and browsers the second. For the lines of an address those two have no word in common.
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
    // The types know the browsers' word for a town under no name.
    autoCompleteType: isBrowser ? ('address-level2' as 'street-address') : 'postal-address-locality',
  },
  postcode: { textContentType: 'postalCode', autoCompleteType: 'postal-code' },
} as const satisfies Record<string, Autofill>
