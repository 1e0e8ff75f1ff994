/*
 * Shows the two cards of the collection options placeholder on a screen, in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderCollectionOptions } from '../GhostLoaderCollectionOptions'

group('Components|GhostLoader/GhostLoaderCollectionOptions').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderCollectionOptions />
  </Screen>
))
