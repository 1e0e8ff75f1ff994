/*
 * Catalogue entries for `ProductFreeFrom`, with a fixed list and with one that can be edited.
 */
import { group, object } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { ProductFreeFrom, type ProductFreeFromProps } from './ProductFreeFrom'

/**
 * Both captions have more than two words, which shows that the line breaks only after the first.
 */
const items = [
  { image: 'some-image-url', text: 'Free from everything' },
  { image: 'some-other-image-url', text: 'Free from fun' },
]

const WrappedProductFreeFrom = (props: ProductFreeFromProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ProductFreeFrom {...props} />
  </Screen>
)

group('Components|Product/ProductFreeFrom')
  .add('default', () => <WrappedProductFreeFrom freeFrom={items} />)
  .add('playground', () => <WrappedProductFreeFrom freeFrom={object('freeFrom', items)} />)
