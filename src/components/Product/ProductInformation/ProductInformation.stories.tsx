/*
 * Catalogue entries for `ProductInformation` with all its main facts present, once fixed and once
 * editable. Neither passes `loading`, so no placeholders appear.
 */
import { action, group, number, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { ProductInformation, type ProductInformationProps } from './ProductInformation'

/**
 * The two handlers come after the spread, so a story cannot replace them, and the line about the
 * brand is present in both stories.
 */
const WrappedProductInformation = (props: ProductInformationProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <ProductInformation
      {...props}
      onPressBrand={action('onPressBrand')}
      onPressReviews={action('onPressReviews')}
    />
  </Screen>
)

// Both prices are 19, so nothing is struck through. Lowering `finalPrice` to 18 in the playground
// brings up the old price.
group('Components|Product/ProductInformation')
  .add('default', () => (
    <WrappedProductInformation
      brand="Fernhall brand"
      finalPrice={19}
      listPrice={19}
      numberOfReviews={20}
      rating={4}
      skuId="291293"
      oclPoints={6}
      pricePerUom="0.8/Tab"
    />
  ))
  .add('playground', () => (
    <WrappedProductInformation
      brand={text('brand', 'Fernhall brand')}
      finalPrice={number('finalPrice', 19)}
      listPrice={number('listPrice', 19)}
      numberOfReviews={number('numberOfReviews', 20)}
      rating={number('rating', 4)}
      skuId={text('skuId', '291293')}
      oclPoints={number('oclPoints', 6)}
      pricePerUom={text('pricePerUom', '0.8/Tab')}
    />
  ))
