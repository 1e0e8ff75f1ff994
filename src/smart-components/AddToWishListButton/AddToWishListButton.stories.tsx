/*
 * Shows the heart button in the catalogue, once for the sample product at a size of 20 and once
 * with an editable product and size. A press goes to the wish list itself, as the button takes no
 * callback.
 */
import { group, number, object } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { sampleProduct } from '@/products/sample'
import { AddToWishListButton } from './AddToWishListButton'

group('SmartComponents|AddToWishListButton')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <AddToWishListButton product={sampleProduct} size={20} addToWishListButtonTestId="storybook-test-id" />
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <AddToWishListButton
        product={object('product', sampleProduct)}
        size={number('size', 20)}
        addToWishListButtonTestId="storybook-test-id"
      />
    </Screen>
  ))
