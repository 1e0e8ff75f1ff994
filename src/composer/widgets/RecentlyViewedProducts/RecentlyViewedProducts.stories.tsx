import { group } from '@catalogue'
import { Frame } from '@/composer/components/Product/sample'
import { RecentlyViewedProducts } from './RecentlyViewedProducts'

const WrappedRecentlyViewedProducts = () => (
  <Frame>
    <RecentlyViewedProducts />
  </Frame>
)

group('Composer|RecentlyViewedProducts')
  .add('default', () => <WrappedRecentlyViewedProducts />)
  .add('playground', () => <WrappedRecentlyViewedProducts />)
