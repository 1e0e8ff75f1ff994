/*
 * Renders the featured product placeholder without props, so each of its heights takes the
 * default.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderFeaturedProduct } from '../GhostLoaderFeaturedProduct'

group('Components|GhostLoader/GhostLoaderFeaturedProduct').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderFeaturedProduct />
  </Screen>
))
