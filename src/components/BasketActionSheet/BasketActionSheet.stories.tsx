/*
 * Shows the sheet with and without its shadow, and with adjustable prices and quantity. The
 * wrapper supplies the prices, a quantity of 20 and a handler, and the props of a story override
 * them.
 */
import { action, boolean, group, number } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { BasketActionSheet, type BasketActionSheetProps } from './BasketActionSheet'

/**
 * Nothing feeds a chosen quantity back into the props, so `quantity` stays the same when the
 * buttons are pressed.
 */
const WrappedSheet = (props: BasketActionSheetProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <BasketActionSheet
      listPrice={19}
      finalPrice={19}
      quantity={20}
      updateQuantity={action('updateQuantity')}
      {...props}
    >
      <Text textTestId="storybook-test-id">Child content goes here</Text>
    </BasketActionSheet>
  </Screen>
)

group('Components|BasketActionSheet')
  .add('default', () => <WrappedSheet boxShadow />)
  .add('noBoxShadow', () => <WrappedSheet boxShadow={false} />)
  .add('playground', () => (
    <WrappedSheet
      listPrice={number('listPrice', 19)}
      finalPrice={number('finalPrice', 19)}
      boxShadow={boolean('boxShadow', true)}
      quantity={number('quantity', 20)}
    />
  ))
