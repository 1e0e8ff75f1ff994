/*
 * Shows the four rows of the search suggestions placeholder on a screen, in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderSearchSuggestionsList } from '../GhostLoaderSearchSuggestionsList'

group('Components|GhostLoader/GhostLoaderSearchSuggestionsList').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderSearchSuggestionsList />
  </Screen>
))
