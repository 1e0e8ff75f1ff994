import { useRef, useState, type Ref, type RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { FormGroup } from '@/components/Form/FormGroup'
import { Text } from '@/components/Text/Text'
import type { FormHandle } from '@/forms/formHandle'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { ContactForm } from '../ContactForm/ContactForm'
import { emptyContact, type ContactFormField, type ContactFormValues } from '../ContactForm/contactFields'
import type { RetrievedAddress } from './addressLookup'
import { AddressLookupForm, type AddressLookupValues } from './AddressLookupForm'

type AddressEntryProps = {
  /** Called when a submission through `contactFormRef` passes the rules. */
  onSubmit: (values: ContactFormValues) => unknown
  contactFormRef?: RefObject<FormHandle<ContactFormValues> | null>
  /** This ref is null while the address fields are shown. See `confirmAddress`. */
  addressLookupFormRef?: Ref<FormHandle<AddressLookupValues>>
  /** Unless the form is read-only, only the values at the first render count. */
  formValues?: ContactFormValues
  isGuest: boolean
  onSelectUseSavedAddress?: () => void
  readOnly?: boolean
}

const styles = StyleSheet.create({
  title: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
  links: { rowGap: Spacing.M },
})

export const requiresAddressSearch = (values?: Partial<ContactFormValues>): boolean =>
  !(values?.houseNumber || values?.streetName || values?.townCity || values?.postCode)

/** The form for a delivery or billing contact. The address is found by a search or typed in. */
export function AddressEntry(props: AddressEntryProps) {
  const { formValues, readOnly = false, onSelectUseSavedAddress } = props
  const { countryCode } = useLocalisation().locales
  const ownRef = useRef<FormHandle<ContactFormValues>>(null)
  const contactForm = props.contactFormRef ?? ownRef
  const [isSearching, setSearching] = useState(() => requiresAddressSearch(formValues))
  // The form takes its values when it opens, so that a later answer does not touch what is being typed. Nobody types in a
  // read-only form, which must show what its parent will save.
  const [opened] = useState(formValues)
  const [picked, setPicked] = useState<ContactFormValues>()

  const showSearch = (isShown: boolean) => {
    contactForm.current?.setErrors({})
    setSearching(isShown)
  }
  const take = (address: RetrievedAddress) => {
    const place = {
      houseNumber: address.address_line_1 ?? '',
      streetName: address.address_line_2 ?? '',
      postCode: address.postal_code ?? '',
      townCity: address.locality ?? '',
    }
    const form = contactForm.current
    setPicked({ ...(form?.values ?? emptyContact), ...place })
    // The fields are set directly, because the form sees no change when the same address is picked again after an edit.
    for (const [name, text] of Object.entries(place)) form?.setFieldValue(name as ContactFormField, text)
    showSearch(false)
  }

  return (
    <View testID="address-entry-form-container">
      <Text
        fontStyle={FontStyle.LARGE}
        textTestId="delivery-screen-title"
        accessibilityRole="header"
        accessibilityLabel={translateTemplate`Address details form`}
        accessibilityHint={translateTemplate`Form to fill with delivery address information`}
        style={styles.title}
      >
        {translateTemplate`Address details`}
      </Text>
      <ContactForm
        formRef={contactForm}
        onSubmit={props.onSubmit}
        formValues={picked ?? (readOnly ? formValues : opened)}
        showAddressFields={!isSearching}
        readOnly={readOnly}
      />
      {isSearching && <AddressLookupForm innerRef={props.addressLookupFormRef} onSubmit={take} />}
      <FormGroup style={styles.links}>
        {/* One link switches in both directions, so that keyboard users keep their focus. */}
        {!readOnly && (
          <FauxLink
            fauxLinkTestId="delivery-container-hide-address-touchable"
            onPress={() => showSearch(!isSearching)}
            {...(isSearching
              ? {
                  text: translateTemplate`Enter address manually`,
                  accessibilityLabel: translateTemplate`Tap to enter your address manually`,
                  accessibilityHint: translateTemplate`Enter your address manually`,
                }
              : {
                  text: translateTemplate`Search for another address`,
                  accessibilityLabel: translateTemplate`Tap to search for another address`,
                  accessibilityHint: translateTemplate`If you have selected the wrong address you can press this to search for a new one`,
                })}
          />
        )}
        {onSelectUseSavedAddress && !props.isGuest && countryCode === StoreCountry.GB && (
          <FauxLink
            fauxLinkTestId="delivery-container-hide-address-touchable"
            text={translateTemplate`Use saved address`}
            accessibilityLabel={translateTemplate`Button to go back to your saved addresses`}
            accessibilityHint={translateTemplate`Tap to go back to your saved addresses`}
            onPress={onSelectUseSavedAddress}
          />
        )}
      </FormGroup>
    </View>
  )
}
