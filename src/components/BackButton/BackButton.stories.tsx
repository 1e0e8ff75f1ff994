/*
 * Registers one catalogue story for `BackButton`, with the catalogue's `action` as its press
 * handler.
 */
import { action, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { BackButton } from './BackButton'

group('Components|BackButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <BackButton onPress={action('onPress')} />
  </Screen>
))
