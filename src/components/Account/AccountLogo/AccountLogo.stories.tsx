/*
 * Shows the account logo by itself on a catalogue screen, without controls.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { AccountLogo } from './AccountLogo'

group('Components|Account/AccountLogo').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-account-logo-container">
    <AccountLogo />
  </Screen>
))
