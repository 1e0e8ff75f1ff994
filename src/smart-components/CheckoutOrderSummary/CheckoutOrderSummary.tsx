/*
 * Shows what a checkout's basket costs, any problem with reading it, and a link to the terms. A
 * hook supplies the totals together with the delivery method that they were priced for, and the
 * component compares that method with the selected one before it passes on the charge and the
 * total. Problems appear in a live region and are announced too. The loading state goes up to the
 * parent through an effect, and a retry goes back to the hook.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { basketGoneText } from '@/basket/goneText'
import { DeliveryMethod } from '@/checkout/checkoutRules'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { OrderSummary } from '@/components/OrderSummary/OrderSummary'
import { SheetContainer } from '@/components/SheetContainer/SheetContainer'
import { Text } from '@/components/Text/Text'
import { TextLink } from '@/components/TextLink/TextLink'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useOrderTotals } from './useOrderTotals'

type CheckoutOrderSummaryProps = {
  checkoutId: string
  /**
   * The choice on display, which can differ from the method saved in the checkout, to which the
   * totals belong.
   */
  selectedDeliveryMethod: DeliveryMethod
  /** Called with whether the totals are loading. */
  setLoading?(loading: boolean): void
  /** The test id of the totals. */
  testId: string
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 0 },
  terms: { marginTop: Spacing.M, marginBottom: SPACING_OUTSIDE },
})

/** What the order costs, and the terms that are agreed to by paying. */
export function CheckoutOrderSummary(props: CheckoutOrderSummaryProps) {
  const { checkoutId, selectedDeliveryMethod } = props
  // The totals are undefined until the basket at hand is the checkout's own, hence the optional
  // reads below.
  const { totals, method, isLoading, hasFailed, isGone, readAgain } = useOrderTotals(checkoutId)
  // If the totals are for the other delivery method, their charge and total do not apply.
  const isSettled = method === selectedDeliveryMethod
  const gone = isGone && basketGoneText()
  // A missing basket takes precedence over a failed read, here as in the live region, where no
  // retry is offered for it.
  useAnnouncement(gone || (hasFailed && translateTemplate`Something went wrong`))
  // Reads the latest setLoading when called, so a parent that passes a new function on each render
  // does not set off the effect again.
  const report = useEffectEvent((loading: boolean) => props.setLoading?.(loading))
  // Reports once on mount and then on each change, so the parent also learns the initial state.
  useEffect(() => report(isLoading), [isLoading])

  // If home delivery costs 5 and the total is 15 while collection is selected, the charge and the
  // total are passed as undefined, but the subtotal of 10 remains.
  return (
    <SheetContainer style={styles.sheet}>
      <OrderSummary
        testId={props.testId}
        isCollection={selectedDeliveryMethod === DeliveryMethod.STORE}
        basketCount={totals?.totalItems}
        subtotal={totals?.subtotal}
        deliveryTotal={isSettled ? totals?.shipping?.price : undefined}
        discount={totals?.discount}
        couponTotal={totals?.couponTotal}
        total={isSettled ? totals?.total : undefined}
        totalDeposit={totals?.totalDeposit}
      />
      <LiveRegion>
        {!!gone && <Text>{gone}</Text>}
        {hasFailed && !gone && (
          // The totals that are shown may be out of date.
          <TextLink
            text={`${translateTemplate`Something went wrong`}. `}
            linkText={translateTemplate`Try again`}
            textLinkTestID="order-summary-retry"
            onPressLink={readAgain}
          />
        )}
      </LiveRegion>
      <View style={styles.terms}>
        <Text fontStyle={FontStyle.SMALL} textTestId="terms-conditions-text">
          {translateTemplate`By proceeding with payment, you agree to`}
        </Text>
        <FauxLink
          fauxLinkTestId="terms-and-conditions-link"
          text={translateTemplate`Fernhall terms and conditions.`}
          fontStyle={FontStyle.SMALL}
          onPress={() => push(MainStackScreens.RESOURCE, { resourceType: ResourceType.TERMS_CONDITIONS })}
        />
      </View>
    </SheetContainer>
  )
}
