/*
 * Shows the recommendations in the catalogue, with and without a title, from five copies of one
 * sample product passed in as if they were already resolved.
 */
import { group } from '@catalogue'
import { sampleTile } from '@/composer/components/Product/sample'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ProductRecommendations } from './ProductRecommendations'

/**
 * The image and rating are taken out because the tiles carry them in another form, as images and
 * rating100.
 */
const { image, rating, ...sample } = sampleTile
/**
 * Each copy needs its own ids: copy 1 becomes product 60083761 with SKU 083761.
 */
const tiles = [1, 2, 3, 4, 5].map((copy) => ({
  ...sample,
  id: `6008376${copy}`,
  skuId: `08376${copy}`,
  images: [image.src],
  rating100: rating,
  isAvailable: true,
}))
const resolveParamValues = { products_tiles_2_0_0: { data: { tiles } } }

const WrappedProductRecommendations = (properties: { title?: string }) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <ProductRecommendations properties={properties} resolveParamValues={resolveParamValues} />
  </ScreenWidget>
)

group('Composer|ProductRecommendations')
  .add('default', () => <WrappedProductRecommendations />)
  .add('with title', () => <WrappedProductRecommendations title="Recommended For You" />)
