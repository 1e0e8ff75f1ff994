/*
 * Shows the product summary in the catalogue, complete and with single parts left out, plus a
 * playground where the values can be edited. `Wrapped` supplies the props the stories share, and
 * each story adds the optional ones it needs.
 */
import { action, boolean, group, number, object, text } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { sampleProduct } from '@/products/sample'
import { BasicProductInformation, type BasicProductInformationProps } from './BasicProductInformation'

const images = sampleProduct.images[0]

/**
 * The story's props are spread last, so they replace the defaults above them.
 */
const Wrapped = (props: Partial<BasicProductInformationProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-basic-product-information-container">
    <BasicProductInformation
      basicProductInformationTestId="storybook-basic-product-information"
      images={images}
      finalPrice={60}
      listPrice={61}
      name="Some product"
      onPressTitle={action('onPressTitle')}
      {...props}
    />
  </Screen>
)

/**
 * The unit has one letter, so this reads "100g".
 */
const size = { sizeUnit: 'g', sizeValue: 100 }
/**
 * These belong together, because the favourites button appears only with both the flag and an id.
 */
const heart = { skuId: 'abc-123', showWishListButton: true }

group('Components|BasicProductInformation')
  .add('default', () => <Wrapped {...heart} {...size} pricePerUom="120" />)
  .add('noWishListButton', () => <Wrapped {...size} pricePerUom="120" />)
  .add('noSizeValueUnit', () => <Wrapped {...heart} pricePerUom="120" />)
  .add('noPricePerUom', () => <Wrapped {...heart} {...size} />)
  .add('playground', () => (
    <Wrapped
      images={object('images', images)}
      finalPrice={number('finalPrice', 60)}
      listPrice={number('listPrice', 61)}
      name={text('name', 'Some product')}
      skuId={text('skuId', 'abc-123')}
      sizeUnit={text('sizeUnit', 'g')}
      sizeValue={number('sizeValue', 100)}
      showWishListButton={boolean('showWishListButton', true)}
      pricePerUom={text('pricePerUom', '120')}
    />
  ))
