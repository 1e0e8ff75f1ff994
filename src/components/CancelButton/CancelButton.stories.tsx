/*
 * Shows the cancel button on a plain screen, with a catalogue action as its press handler.
 */
import { action, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { CancelButton } from './CancelButton'

group('Components|CancelButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <CancelButton onPress={action('onPress')} />
  </Screen>
))
