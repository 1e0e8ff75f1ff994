/*
 * Tells the shopper that the bank has yet to approve the payment, and which address the later
 * email goes to. Everything specific to this order comes from the route params: nothing is
 * fetched, and no order number is shown. `OrderPlaced` adds the title, the button and the clearing
 * of the checkout, just as it does for a confirmed order.
 */
import { EmailWrap } from '@/components/Text/EmailWrap'
import type { RouteParams } from '@/navigation/service/routeParams'
import { translateTemplate } from '@/regional/translation'
import { FontWeight } from '@/theme/typeScale'
import { OrderPlaced } from './components/OrderPlaced'
import { Thanks } from './components/Thanks'

type OrderPendingProps = { route: { params?: Partial<RouteParams['Checkout:OrderPending']> } }

/**
 * This is a function so that the text is translated on each render, not once when the module
 * loads.
 */
const waitingText = () =>
  translateTemplate`We are waiting for permission from your bank to complete the payment.\nOnce your payment has been authorized, we will start processing your order.\n\nWhen your payment is authorized,\nwe will send an email to:`

/** Shown for a payment that the shopper's bank has yet to authorise. */
export function OrderPending({ route }: OrderPendingProps) {
  // The email has no default, so `EmailWrap` receives undefined when the route carries none.
  const { checkoutId = '', email } = route.params ?? {}
  // The test ids of the screen and its parts differ here: the button gets
  // `pending-confirmation-screen-shopping-button`, not an id that starts with the screen's own.
  return (
    <OrderPlaced
      checkoutId={checkoutId}
      analyticsName="Order Pending"
      screenTestId="order-pending-confirmation-screen"
      partsTestId="pending-confirmation-screen"
      titleAccessibilityHint={translateTemplate`We are waiting for permission from your bank to complete the payment.Once your payment has been authorized, we will start processing your order.`}
    >
      <Thanks
        textTestId="pending-confirmation-screen-text"
        accessibilityLabel={translateTemplate`Thank you for your order`}
        accessibilityHint={translateTemplate`Thank you for your order. You will receive an email confirmation shortly.`}
      >
        {waitingText()}
      </Thanks>
      <EmailWrap email={email}>
        {(address) => (
          <Thanks
            textTestId="pending-confirmation-email"
            accessibilityLabel={translateTemplate`Order email`}
            accessibilityHint={translateTemplate`Email`}
            style={{ fontWeight: FontWeight.BOLD }}
          >
            {address}
          </Thanks>
        )}
      </EmailWrap>
    </OrderPlaced>
  )
}
