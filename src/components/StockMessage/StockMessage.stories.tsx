/*
 * Shows the message for both stock states inside a padded Screen, and lets the playground switch
 * between them.
 */
import { boolean, group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { StockMessage } from './StockMessage'

const WrappedStockMessage = (props: { inStock: boolean }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <StockMessage {...props} />
  </Screen>
)

// The playground's switch starts at true, so it first looks like the default story.
group('Components|StockMessage')
  .add('default', () => <WrappedStockMessage inStock />)
  .add('outOfStock', () => <WrappedStockMessage inStock={false} />)
  .add('playground', () => <WrappedStockMessage inStock={boolean('inStock', true)} />)
