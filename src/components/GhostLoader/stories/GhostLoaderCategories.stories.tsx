/*
 * Shows the row of category card outlines on a screen, in a single story.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderCategories } from '../GhostLoaderCategories'

group('Components|GhostLoader/GhostLoaderCategories').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GhostLoaderCategories />
  </Screen>
))
