/*
 * Shows the article detail placeholder, picture and text bars together, in a single story without
 * controls.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderArticleDetail } from '../GhostLoaderArticleDetail'

group('Components|GhostLoader/GhostLoaderArticleDetail').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderArticleDetail />
  </Screen>
))
