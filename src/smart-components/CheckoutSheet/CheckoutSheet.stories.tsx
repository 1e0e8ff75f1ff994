/*
 * Shows the checkout sheet with its shadow in the catalogue, once with a fixed total of 20 and
 * once with a total that can be edited, starting from 20.
 */
import { boolean, group, number } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { CheckoutSheet } from './CheckoutSheet'

const WrappedCheckoutSheet = ({ total }: { total: number }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <CheckoutSheet boxShadow total={total} />
  </Screen>
)

group('SmartComponents|CheckoutSheet')
  .add('default', () => <WrappedCheckoutSheet total={20} />)
  .add('playground', () => {
    const total = number('total', 20)
    // The sheet looks the same with subscriptions, so the knob changes nothing.
    boolean('hasSubscription', false)
    return <WrappedCheckoutSheet total={total} />
  })
