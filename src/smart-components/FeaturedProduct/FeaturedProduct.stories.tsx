/*
 * Registers three catalogue entries for the featured product: one with default props, one in the
 * loading state and one whose product, title and loading flag can be edited through controls.
 */
import { boolean, group, object, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '@/components/Screen/Screen'
import { sampleProduct } from '@/products/sample'
import { FeatureProduct } from './FeaturedProduct'

const title = 'Our Favourite Products!'

/**
 * The caller's props are spread last, so each story replaces just the defaults it passes.
 */
const WrappedFeatureProduct = (props: ComponentProps<typeof FeatureProduct>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <FeatureProduct
      product={sampleProduct}
      title={title}
      isNotifyEnabled={false}
      featuredProductTestId="storybook-test-id"
      {...props}
    />
  </Screen>
)

group('Components|FeaturedProduct')
  .add('default', () => <WrappedFeatureProduct />)
  .add('loading', () => <WrappedFeatureProduct loading />)
  .add('playground', () => (
    <WrappedFeatureProduct
      product={object('product', sampleProduct)}
      title={text('title', title)}
      loading={boolean('loading', false)}
    />
  ))
