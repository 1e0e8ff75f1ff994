/*
 * Shows the order summary in the catalogue with sample amounts, fixed or adjustable.
 */
import { boolean, group, number } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { OrderSummary, type OrderSummaryProps } from '../OrderSummary'

/**
 * The props are spread last, so a story overrides the samples. With these, the coupons row is
 * absent because its amount is 0.
 */
const WrappedOrderSummary = (props: OrderSummaryProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <OrderSummary
      isCollection={false}
      basketCount={20}
      subtotal={10}
      deliveryTotal={2.99}
      discount={10}
      couponTotal={0}
      total={10}
      {...props}
    />
  </Screen>
)

// The playground starts from the same samples. Setting an amount to 0 there removes it, except for
// delivery, which then reads "FREE".
group('Components|OrderSummary/OrderSummary')
  .add('default', () => <WrappedOrderSummary />)
  .add('isCollection', () => <WrappedOrderSummary isCollection />)
  .add('playground', () => (
    <WrappedOrderSummary
      isCollection={boolean('isCollection', false)}
      basketCount={number('basketCount', 20)}
      deliveryTotal={number('deliveryTotal', 2.99)}
      discount={number('discount', 10)}
      subtotal={number('subtotal', 10)}
      couponTotal={number('couponTotal', 0)}
      total={number('total', 10)}
    />
  ))
