import { group, number, text } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { RemoveFromBasketButton, type RemoveFromBasketButtonProps } from './RemoveFromBasketButton'

const WrappedRemoveFromBasketButton = (props: RemoveFromBasketButtonProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <RemoveFromBasketButton {...props} />
    </View>
  </Screen>
)

group('SmartComponents|UpdateBasket/RemoveFromBasketButton')
  .add('default', () => (
    <WrappedRemoveFromBasketButton
      skuId="123abc"
      basketTotal={20}
      productTotal={10}
      productName="Some product"
      productQuantity={2}
    />
  ))
  .add('playground', () => (
    <WrappedRemoveFromBasketButton
      skuId={text('skuId', '123abc')}
      basketTotal={number('basketTotal', 20)}
      productTotal={number('productTotal', 10)}
      productName={text('productName', 'Some product')}
      productQuantity={number('productQuantity', 2)}
    />
  ))
