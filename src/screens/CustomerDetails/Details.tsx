import { useFragment } from '@apollo/client/react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { getIDForCheckoutData } from '@/checkout/checkoutRules'
import { useAddCustomerToCheckout } from '@/checkout/useCheckoutMutations'
import { ActionSheetScreen } from '@/components/ActionSheetScreen/ActionSheetScreen'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import type { FormHandle } from '@/forms/formHandle'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import type { RouteParams } from '@/navigation/service/routeParams'
import { useLeaveScreen } from '@/navigation/service/useLeaveScreen'
import { translateTemplate } from '@/regional/translation'
import { BackgroundObscurity } from '@/smart-components/BackgroundObscurity/BackgroundObscurity'
import { EmailForm, type EmailFormValues } from '@/smart-components/EmailForm/EmailForm'
import { formColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import { useAuthentication } from '@/utils/authentication'
import { CustomerInformationFragmentDocument } from './customerInformation.generated'

const styles = StyleSheet.create({ form: { ...formColumn, paddingTop: Spacing.M } })

/** Asks for the email address for the order's messages. The account's address is used if it has one. */
export function Details({ route }: { route: { params?: Partial<RouteParams['Checkout:Details']> } }) {
  const { checkoutId = '' } = route.params ?? {}
  const { user } = useAuthentication()
  const { addCustomerToCheckout, addCustomerToCheckoutStatus } = useAddCustomerToCheckout()
  const { data } = useFragment({
    fragment: CustomerInformationFragmentDocument,
    from: getIDForCheckoutData(checkoutId),
  })
  const form = useRef<FormHandle<EmailFormValues>>(null)
  const leave = useLeaveScreen()
  const tellIfLeft = useTellIfLeft()

  const submit = async ({ email }: EmailFormValues) => {
    const identity = { email, smsMarketingConsent: false, emailMarketingConsent: false }
    await addCustomerToCheckout(checkoutId, identity)
    leave()
  }

  return (
    <BackgroundObscurity>
      <ActionSheetScreen
        actionSheetScreenTestId="basic-information-screen"
        analyticsName="Basic"
        isSaving={addCustomerToCheckoutStatus === AsyncStatus.LOADING}
        actions={
          <RequestButton
            type="primary"
            requestButtonTestId="checkout-sheet-checkout-touchable"
            buttonText={translateTemplate`Confirm`}
            accessibilityLabel={translateTemplate`Tap to update your email`}
            accessibilityHint={translateTemplate`You can update the email tied to this order`}
            status={addCustomerToCheckoutStatus}
            onPress={() => tellIfLeft(form.current?.submitForm())}
          />
        }
      >
        <View style={styles.form}>
          <EmailForm
            innerRef={form}
            formValues={data.customer ?? undefined}
            // The field stays editable when the account has no address, or its owner could never finish the checkout.
            disabled={Boolean(user?.email)}
            disabledText={translateTemplate`If you want to use a different email address, please sign out`}
            onSubmit={submit}
          />
        </View>
      </ActionSheetScreen>
    </BackgroundObscurity>
  )
}
