/*
 * Shows the product carousel's placeholder in a single story; the screen's size decides how many
 * tiles appear.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderHorizontalProductList } from '../GhostLoaderHorizontalProductList'

group('Components|GhostLoader/GhostLoaderHorizontalProductList').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderHorizontalProductList />
  </Screen>
))
