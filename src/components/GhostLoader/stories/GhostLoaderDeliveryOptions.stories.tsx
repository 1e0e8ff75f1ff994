/*
 * Shows the delivery options placeholder, with its gap above the cards, in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderDeliveryOptions } from '../GhostLoaderDeliveryOptions'

group('Components|GhostLoader/GhostLoaderDeliveryOptions').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderDeliveryOptions />
  </Screen>
))
