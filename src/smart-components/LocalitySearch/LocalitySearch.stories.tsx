/*
 * Shows the locality search on a screen of its own, with selections passed to a catalogue action.
 */
import { action, group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { LocalitySearch } from './LocalitySearch'

group('SmartComponents|LocalitySearch').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <LocalitySearch onSelect={action('onSelect')} />
  </Screen>
))
