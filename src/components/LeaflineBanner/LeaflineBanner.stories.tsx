/*
 * Adds two catalogue entries for the banner: one with loading fixed at false, one where a control
 * switches it. Presses go to a catalogue action.
 */
import { action, boolean, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { LeaflineBanner } from './LeaflineBanner'

const WrappedLeaflineBanner = ({ loading }: { loading: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <LeaflineBanner loading={loading} onPress={action('onPress')} />
  </Screen>
)

group('Components|LeaflineBanner')
  .add('default', () => <WrappedLeaflineBanner loading={false} />)
  .add('playground', () => <WrappedLeaflineBanner loading={boolean('loading', false)} />)
