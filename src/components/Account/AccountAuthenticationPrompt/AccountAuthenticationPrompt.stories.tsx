/*
 * Shows the sign-in and registration prompt in the catalogue, with both presses logged as actions,
 * so that no navigation is needed.
 */
import { action, group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { AccountAuthenticationPrompt } from './AccountAuthenticationPrompt'

group('Components|Account/AccountAuthenticationPrompt').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-account-authentication-prompt-container">
    <AccountAuthenticationPrompt
      onPressLogin={action('onPressLogin')}
      onPressRegistration={action('onPressRegistration')}
    />
  </Screen>
))
