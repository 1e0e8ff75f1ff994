import { action, group, number, object, select, text } from '@catalogue'
import { getDefaultSubscriptionValue } from '@/basket/subscriptionOptions'
import { Screen } from '@/components/Screen/Screen'
import { sampleProduct } from '@/products/sample'
import { AddToBasketButton, type AddToBasketButtonProps } from './AddToBasketButton'

const types = ['primary', 'secondary', 'danger', 'error', 'seasonal'] as const

const WrappedButton = (props: AddToBasketButtonProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <AddToBasketButton isNotifyEnabled={false} onComplete={action('onComplete')} {...props} />
  </Screen>
)

group('SmartComponents|AddToBasket/AddToBasketButton')
  .add('default', () => (
    <WrappedButton
      type="primary"
      text="Add to basket"
      product={sampleProduct}
      quantity={2}
      subscription={getDefaultSubscriptionValue()}
    />
  ))
  .add('playground', () => (
    <WrappedButton
      type={select('type', 'primary', types)}
      text={text('text', 'Add to basket')}
      product={object('product', sampleProduct)}
      quantity={number('quantity', 2)}
      subscription={object('subscription', getDefaultSubscriptionValue())}
    />
  ))
