/*
 * Shows the search field's placeholder at its default size, in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderSearchField } from '../GhostLoaderSearchField'

group('Components|GhostLoader/GhostLoaderSearchField').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderSearchField />
  </Screen>
))
