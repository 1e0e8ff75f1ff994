/*
 * Catalogue entries that show the same two promotions in plain and seasonal colours, and with
 * editable controls.
 */
import { action, boolean, group, object } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Promotions, type PromotionsProps } from './Promotions'

/**
 * Both have a slug, without which a roundel could not be pressed.
 */
const promotions = [
  { text: 'First promo', slug: 'first-promo', isBanner: false },
  { text: 'Second promo', slug: 'second-promo', isBanner: false },
]

/**
 * Presses are logged in the catalogue by default, and an entry can pass its own handler because
 * its props come later.
 */
const WrappedPromotions = (props: PromotionsProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Promotions onPressPromotion={action('onPressPromotion')} {...props} />
  </Screen>
)

group('Components|Promotions')
  .add('default', () => <WrappedPromotions promotions={promotions} seasonal={false} />)
  .add('seasonal', () => <WrappedPromotions promotions={promotions} seasonal />)
  .add('playground', () => (
    <WrappedPromotions promotions={object('promotions', promotions)} seasonal={boolean('seasonal', false)} />
  ))
