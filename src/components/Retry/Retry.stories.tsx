/*
 * Shows the retry panel in the catalogue, with an editable message and an action for the press.
 */
import { action, group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Retry } from './Retry'

group('Components|Retry').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Retry message={text('message', 'Try again')} onRetryPressed={action('onRetryPressed')} />
  </Screen>
))
