/*
 * Shows the three placeholder rows of the article list in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderArticlesList } from '../GhostLoaderArticlesList'

group('Components|GhostLoader/GhostLoaderArticlesList').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderArticlesList />
  </Screen>
))
