import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { trackTapOnBilling, trackTapOnDelivery, trackTapOnEmail } from '@/analytics/tracking/checkout'
import { DeliveryMethod } from '@/checkout/checkoutRules'
import { CompleteCheckoutErrorCode, missingSteps } from '@/checkout/completeCheckoutErrorCode'
import { useCheckoutStatus } from '@/checkout/useCheckoutStatus'
import { Divider } from '@/components/Divider/Divider'
import { FORM_WIDTH } from '@/components/Form/FormGroup'
import { Screen } from '@/components/Screen/Screen'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { push } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { CheckoutStackScreens } from '@/navigation/service/routes'
import { BackgroundObscurity } from '@/smart-components/BackgroundObscurity/BackgroundObscurity'
import { CheckoutErrors } from '@/smart-components/CheckoutErrors/CheckoutErrors'
import { CheckoutOrderSummary } from '@/smart-components/CheckoutOrderSummary/CheckoutOrderSummary'
import { CheckoutSummary } from '@/smart-components/CheckoutSummary/CheckoutSummary'
import { CompleteCheckoutButton } from '@/smart-components/CompleteCheckoutButton/CompleteCheckoutButton'
import { DeliveryMethodSwitch } from '@/smart-components/DeliveryMethodSwitch/DeliveryMethodSwitch'
import { Spacing } from '@/theme/sizes'
import { useDefaultDeliveryOption } from './useDefaultDeliveryOption'

type CheckoutProps = { route: { params?: Partial<RouteParams['Checkout:Checkout']> } }

/** Why the last attempt to pay came to nothing. */
type Failure = { errors: CompleteCheckoutErrorCode[]; items: string[] }
const none: Failure = { errors: [], items: [] }

const styles = StyleSheet.create({
  // As wide as the forms of its steps.
  page: { maxWidth: FORM_WIDTH },
  method: { paddingVertical: Spacing.M },
})

/** The whole order at a glance, with the way to each of its steps, and to paying. */
export function Checkout({ route }: CheckoutProps) {
  const { checkoutId = '' } = route.params ?? {}
  const [method, setMethod] = useState<DeliveryMethod>(DeliveryMethod.DELIVERY)
  const [{ errors, items }, setFailure] = useState(none)
  const [isLoading, setLoading] = useState(false)
  const missing = missingSteps(useCheckoutStatus(checkoutId), method)
  useDefaultDeliveryOption(checkoutId)

  // A step that has been done since is no error any more.
  const standing = errors.filter(
    (code) => code > CompleteCheckoutErrorCode.BILLING_DETAILS_INCOMPLETE || missing.includes(code),
  )

  const editDetails = () => {
    push(CheckoutStackScreens.DETAILS, { checkoutId })
    trackTapOnEmail()
  }
  const editDeliveryOrCollection = (dispatchMethodId?: string) => {
    push(CheckoutStackScreens.DELIVERY, { checkoutId, method, dispatchMethodId })
    trackTapOnDelivery()
  }
  const editBilling = () => {
    push(CheckoutStackScreens.PAYMENT, { checkoutId })
    trackTapOnBilling()
  }

  return (
    <BackgroundObscurity>
      <Screen analyticsName="Checkout" screenTestId="checkout-screen">
        <ScrollView bounces={false} contentContainerStyle={styles.page}>
          <View style={styles.method}>
            <DeliveryMethodSwitch selected={method} onSwitch={setMethod} />
          </View>
          <CheckoutSummary
            checkoutId={checkoutId}
            selectedDeliveryMethod={method}
            errors={standing}
            onEditDetails={editDetails}
            onEditDeliveryOrCollection={editDeliveryOrCollection}
            onEditBilling={editBilling}
          />
          <Divider />
          <CheckoutOrderSummary
            checkoutId={checkoutId}
            selectedDeliveryMethod={method}
            setLoading={setLoading}
            testId="order-summary"
          />
        </ScrollView>
        <CheckoutErrors errors={standing} items={items} />
        <SheetContainer boxShadow>
          <CompleteCheckoutButton
            checkoutId={checkoutId}
            selectedDeliveryMethod={method}
            loading={isLoading}
            onStartPayment={() => setFailure(none)}
            onPaymentFailed={(codes, names = []) => setFailure({ errors: codes, items: names })}
          />
        </SheetContainer>
      </Screen>
    </BackgroundObscurity>
  )
}
