/*
 * Lets the shopper reuse the delivery address for billing or enter another one, and keeps the
 * result on the device for the payment step. The delivery is read from the Apollo cache and the
 * billing details from their own cached store; together they give the form its initial values. A
 * checkbox decides which of the two is shown and whether the form can be edited. Confirming takes
 * one of two routes: a read-only form is saved at once, while an editable one is handed to the
 * address forms, whose values come back through the submit callback. Both routes end in the same
 * save, which stores the details and leaves the screen.
 */
import { useFragment } from '@apollo/client/react'
import { useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { CheckoutItems } from '@/backend/localState'
import { DeliveryMethod, getIDForCheckoutData } from '@/checkout/checkoutRules'
import { useCachedBillingAddress, useCheckoutStatus } from '@/checkout/useCheckoutStatus'
import { ActionSheetScreen } from '@/components/ActionSheetScreen/ActionSheetScreen'
import { Button } from '@/components/Button/Button'
import { FormCheckBox } from '@/components/Form/FormCheckBox'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { Text } from '@/components/Text/Text'
import type { FormHandle } from '@/forms/formHandle'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useLeaveScreen } from '@/navigation/service/useLeaveScreen'
import { useLocalisation } from '@/regional/locales'
import { translateTemplate } from '@/regional/translation'
import { AddressEntry } from '@/smart-components/AddressEntry/AddressEntry'
import type { AddressLookupValues } from '@/smart-components/AddressEntry/AddressLookupForm'
import { confirmAddress } from '@/smart-components/AddressEntry/confirmAddress'
import { BackgroundObscurity } from '@/smart-components/BackgroundObscurity/BackgroundObscurity'
import { billingOf } from '@/smart-components/CheckoutSummary/billingOf'
import type { ContactFormValues } from '@/smart-components/ContactForm/contactFields'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { getBillingDetails, getBillingFormValues } from './billingForm'
import { DeliveryContactLocationFragmentDocument } from './deliveryContactLocation.generated'

const styles = StyleSheet.create({
  content: { ...formColumn, flexGrow: 1, paddingTop: Spacing.M, paddingBottom: Spacing.M },
  row: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M },
})

/** Collects the billing contact and address. Nothing is sent from here: they are submitted with the payment. */
export function Billing({ route }: { route: { params?: Partial<RouteParams['Checkout:Billing']> } }) {
  // The route may have been opened without parameters; the empty id then stands for no known
  // checkout.
  const { checkoutId = '' } = route.params ?? {}
  const { countryCode } = useLocalisation().locales
  const { isLoggedIn } = useAuthentication()
  const [billing, setBillingContact] = useCachedBillingAddress()
  const { isBillingComplete, isDeliveryComplete } = useCheckoutStatus(checkoutId)
  // This reads the cache and follows its changes, but requests nothing. Until all fields of the
  // fragment are cached, `complete` is false and the data may be partial, so the location can be
  // undefined.
  const delivery = useFragment({
    fragment: DeliveryContactLocationFragmentDocument,
    from: getIDForCheckoutData(checkoutId),
  })
  const { location } = delivery.data
  // The expression counts on the first render only. With a finished delivery and no billing
  // details the box starts ticked; with billing details already stored it starts unticked, so that
  // those are shown. A delivery that becomes known later makes the box appear but leaves it
  // unticked, which protects what is being typed.
  const [isSameAsDelivery, setSameAsDelivery] = useState(!isBillingComplete && isDeliveryComplete)
  // The confirm button sits outside the forms, so it reaches them through these two handles.
  const contactForm = useRef<FormHandle<ContactFormValues>>(null)
  const lookupForm = useRef<FormHandle<AddressLookupValues>>(null)
  const leave = useLeaveScreen()

  const isStore = location?.type === DeliveryMethod.STORE
  // The state can be true for a collected order as well, since it looks only at completeness.
  // Without the store check that shopper would face a locked form and no checkbox to unlock it.
  const isReadOnly = isSameAsDelivery && !isStore
  // For a collected order the location is passed for its contact. It has no address to offer, so
  // the address still comes from the billing details. With the box unticked on a delivery, null
  // keeps the delivery out of the form altogether.
  const formValues = getBillingFormValues(billing, isSameAsDelivery || isStore ? location : null)
  // The details are stored before the screen is left, so the screen below finds them when it shows
  // again.
  const save = ({ billingContact, billingAddress }: CheckoutItems) => {
    setBillingContact(billingContact, billingAddress)
    leave()
  }
  // Receives the values of an editable form. The country is not taken from them but from the
  // current locale.
  const submit = (values: ContactFormValues) => save(getBillingDetails(values, countryCode))
  // The cached location is preferred because it keeps lines without a field: a third line "Mill
  // Quarter" would be lost if the form's values were saved. Those values are the fallback for when
  // the cached fragment is incomplete.
  const confirm = () => {
    // The delivery step has accepted these values, and in a read-only form nobody could fix a validation error. The form
    // shows only some of the address.
    if (isReadOnly)
      save(delivery.complete ? billingOf(delivery.data.location) : getBillingDetails(formValues, countryCode))
    else void confirmAddress(contactForm.current, lookupForm.current)
  }

  return (
    <BackgroundObscurity>
      <ActionSheetScreen
        actionSheetScreenTestId="billing-screen"
        analyticsName="Billing"
        isSaving={false}
        actions={
          <Button
            type="primary"
            touchableTestId="billing-sheet-billing-touchable"
            textTestId="checkout-sheet-title"
            text={translateTemplate`Confirm`}
            accessibilityLabel={translateTemplate`Tap to add the payment method`}
            accessibilityHint={translateTemplate`Adds payment method to your checkout`}
            onPress={confirm}
          />
        }
      >
        <ScrollView scrollViewTestId="billing-screen-scrollview" avoidsKeyboard style={styles.content}>
          <Text fontStyle={FontStyle.LARGE} textTestId="billing-address-section-title" style={styles.row}>
            {translateTemplate`Billing address`}
          </Text>
          {isDeliveryComplete && !isStore && (
            <FormCheckBox
              formCheckBoxContainerTestId="billing-form-address-checkbox"
              value={isSameAsDelivery}
              label={translateTemplate`Billing address same as the delivery address`}
              onChange={setSameAsDelivery}
              style={styles.row}
            />
          )}
          <AddressEntry
            // The checkbox switches whose details these are, so the key discards what was typed or picked before.
            key={String(isSameAsDelivery)}
            contactFormRef={contactForm}
            addressLookupFormRef={lookupForm}
            formValues={formValues}
            isGuest={!isLoggedIn}
            readOnly={isReadOnly}
            onSubmit={submit}
          />
        </ScrollView>
      </ActionSheetScreen>
    </BackgroundObscurity>
  )
}
