/*
 * Shows the article banner's placeholder on a screen, in a single story without any controls.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderArticleBanner } from '../GhostLoaderArticleBanner'

group('Components|GhostLoader/GhostLoaderArticleBanner').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderArticleBanner />
  </Screen>
))
