/*
 * Shows the purchase options of a basket line in the catalogue, with fixed or adjustable values.
 * The wrapper replaces only the handler of the frequency input; choosing an option still runs the
 * component's own basket change.
 */
import { action, group, object, text } from '@catalogue'
import { NativeBasketFrequency, NativeBasketPeriod } from '@/backend/generated'
import { Screen } from '@/components/Screen/Screen'
import { PurchaseOptions, type PurchaseOptionsProps } from './PurchaseOptions'

/**
 * With isSubscription true the component starts as the collapsed summary, and Modify has to be
 * pressed to see the options.
 */
const subscription = {
  __typename: 'NativeBasketSubscription' as const,
  id: '123abc',
  isSubscription: true,
  frequency: NativeBasketFrequency.Six,
  period: NativeBasketPeriod.Months,
}

const WrappedPurchaseOptions = (props: Omit<PurchaseOptionsProps, 'onPressSubscriptionInput'>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <PurchaseOptions {...props} onPressSubscriptionInput={action('onPressSubscriptionInput')} />
  </Screen>
)

group('SmartComponents|PurchaseOptions')
  .add('default', () => (
    <WrappedPurchaseOptions skuId="skuId" name="Some product" subscription={subscription} />
  ))
  .add('playground', () => (
    <WrappedPurchaseOptions
      skuId={text('skuId', '123abc')}
      name={text('name', 'Some product')}
      subscription={object('subscription', subscription)}
    />
  ))
