import { action, group, number, text } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { UpdateBasketButton, type UpdateBasketButtonProps } from './UpdateBasketButton'

const WrappedUpdateBasketButton = (
  props: Pick<UpdateBasketButtonProps, 'skuId' | 'productName' | 'quantity'>,
) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <UpdateBasketButton {...props} onComplete={action('onComplete')} />
    </View>
  </Screen>
)

group('SmartComponents|UpdateBasket/UpdateBasketButton')
  .add('default', () => <WrappedUpdateBasketButton skuId="123abc" productName="Some product" quantity={2} />)
  .add('playground', () => (
    <WrappedUpdateBasketButton
      skuId={text('skuId', '123abc')}
      productName={text('productName', 'Some product')}
      quantity={number('quantity', 2)}
    />
  ))
