/*
 * Shows the list of viewed products in the catalogue; both stories render the same widget, which
 * takes its products from its own hook.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { RecentlyViewedProducts } from './RecentlyViewedProducts'

const WrappedRecentlyViewedProducts = () => (
  <StoryFrame>
    <RecentlyViewedProducts />
  </StoryFrame>
)

group('Composer|RecentlyViewedProducts')
  .add('default', () => <WrappedRecentlyViewedProducts />)
  .add('playground', () => <WrappedRecentlyViewedProducts />)
