/*
 * Shows the quantity sheet in the catalogue without a shadow, with one, and with editable props.
 * The wrapper calls the sheet's state hook as a screen would and passes the result on, so the
 * quantity can be changed in the stories.
 */
import { action, boolean, group, object } from '@catalogue'
import { getDefaultSubscriptionValue } from '@/basket/subscriptionOptions'
import { Screen } from '@/components/Screen/Screen'
import { sampleProduct } from '@/products/sample'
import { AddToBasketSheet, type AddToBasketSheetProps } from './AddToBasketSheet'
import { useAddToBasketSheet } from './useAddToBasketSheet'

/**
 * The hook is given the sample product's id, whatever product a story passes. The quantity
 * therefore does not reset by itself when the playground's product is edited; the `key` there does
 * it by remounting the wrapper.
 */
const WrappedSheet = (props: Partial<AddToBasketSheetProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <AddToBasketSheet
      {...useAddToBasketSheet(sampleProduct.id)}
      product={sampleProduct}
      subscription={getDefaultSubscriptionValue()}
      onComplete={action('onComplete')}
      {...props}
    />
  </Screen>
)

group('SmartComponents|AddToBasket/AddToBasketSheet')
  .add('default', () => <WrappedSheet boxShadow={false} />)
  .add('boxShadow', () => <WrappedSheet boxShadow />)
  .add('playground', () => {
    const product = object('product', sampleProduct)
    return (
      <WrappedSheet
        // Another product starts with a quantity of 1.
        key={JSON.stringify(product)}
        product={product}
        boxShadow={boolean('boxShadow', false)}
        subscription={object('subscription', getDefaultSubscriptionValue())}
      />
    )
  })
