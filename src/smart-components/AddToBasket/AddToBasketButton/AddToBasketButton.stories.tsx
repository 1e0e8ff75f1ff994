/*
 * Shows the add-to-basket button in the catalogue, once with fixed props and once with editable
 * ones. Both entries go through one wrapper, which supplies the screen, the side padding and a
 * completion callback that reports to the catalogue.
 */
import { action, group, number, object, select, text } from '@catalogue'
import { View } from 'react-native'
import { getDefaultSubscriptionValue } from '@/basket/subscriptionOptions'
import { Screen } from '@/components/Screen/Screen'
import { sampleProduct } from '@/products/sample'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { AddToBasketButton, type AddToBasketButtonProps } from './AddToBasketButton'

/**
 * `as const` keeps these as literal types instead of plain strings, so a selected value can fit
 * the button's `type`.
 */
const types = ['primary', 'secondary', 'danger', 'error', 'seasonal'] as const

/**
 * The props are spread last, so a story can override the values given here for `isNotifyEnabled`
 * and `onComplete`.
 */
const WrappedButton = (props: AddToBasketButtonProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <AddToBasketButton isNotifyEnabled={false} onComplete={action('onComplete')} {...props} />
    </View>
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
