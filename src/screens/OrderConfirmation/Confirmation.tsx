/*
 * Confirms a placed order with its number and the shopper's email, each from one of two sources.
 * What the app already knows is read once on the first render; with web payment on, a query also
 * asks the backend, and its values win. `OrderPlaced` supplies the rest of the screen and forgets
 * the checkout when the shopper leaves, so the values shown here must not depend on cached data
 * staying in place.
 */
import { useState } from 'react'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import { useGetCheckoutOrderDetailsQuery } from '@/checkout/orderDetails.generated'
import { readOrder } from '@/checkout/orderedCheckout'
import { ConfirmationSummaryItem } from '@/components/ConfirmationSummaryItem/ConfirmationSummaryItem'
import { EmailWrap } from '@/components/Text/EmailWrap'
import type { RouteParams } from '@/navigation/service/routeParams'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { OrderPlaced } from './components/OrderPlaced'
import { Thanks } from './components/Thanks'

type ConfirmationProps = { route: { params?: Partial<RouteParams['Checkout:OrderConfirmation']> } }

/** Says that an order was placed, and its number. */
export function Confirmation({ route }: ConfirmationProps) {
  // The screen can be opened without params, so both reads below have to cope with a checkout that
  // cannot be found.
  const { checkoutId = '' } = route.params ?? {}
  // Neither read watches the cache, or the checkout would be fetched again as soon as it is evicted.
  const [known] = useState(() => readOrder(checkoutId))
  // A skipped query leaves `data` undefined, and the known order is then the only source.
  const { data } = useGetCheckoutOrderDetailsQuery({
    variables: { checkoutId },
    // With web payment the site places the order, so the app has to fetch the order number.
    skip: !useFeatureEnabled(DecisionKeys.ENABLE_WEB_PAYMENT),
    fetchPolicy: 'no-cache',
  })
  // If the cached checkout has a null number and the backend answers `FH-1`, `FH-1` is shown.
  // Until that answer arrives there is no number, and its row is left out.
  const orderId = data?.checkout?.orderId ?? known?.orderId
  const thanks = translateTemplate`Thank you for your order. You will receive an email confirmation shortly.`

  return (
    <OrderPlaced
      checkoutId={checkoutId}
      analyticsName="Order Confirmation"
      screenTestId="confirmation-screen"
      titleAccessibilityHint={translateTemplate`Your payment has been successful and your order has been confirmed`}
    >
      <Thanks
        textTestId="confirmation-screen-text"
        accessibilityLabel={translateTemplate`Thank you for your order`}
        accessibilityHint={thanks}
        style={{ marginBottom: Spacing.L }}
      >
        {thanks}
      </Thanks>
      {!!orderId && (
        <ConfirmationSummaryItem
          confirmationSummaryItemTestId="confirmation-screen-summary-order-number"
          title={translateTemplate`Order number`}
          summary={orderId}
        />
      )}
      <EmailWrap email={data?.checkout?.customer?.email ?? known?.customer?.email}>
        {(email) => (
          <ConfirmationSummaryItem
            confirmationSummaryItemTestId="confirmation-screen-summary-email"
            title={translateTemplate`Order email`}
            summary={email}
          />
        )}
      </EmailWrap>
    </OrderPlaced>
  )
}
