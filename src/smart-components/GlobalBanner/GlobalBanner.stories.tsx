/*
 * Registers a catalogue story that shows `GlobalBanner` without rules inside a plain screen.
 */
import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { GlobalBanner } from './GlobalBanner'

group('Components|GlobalBanner').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <GlobalBanner />
  </Screen>
))
