/*
 * Shows the two cards of the saved addresses placeholder on a screen, in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderSavedAddresses } from '../GhostLoaderSavedAddresses'

group('Components|GhostLoader/GhostLoaderSavedAddresses').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderSavedAddresses />
  </Screen>
))
