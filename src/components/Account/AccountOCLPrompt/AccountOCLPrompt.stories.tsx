/*
 * Shows the loyalty prompt in the catalogue and logs presses on its button as an action.
 */
import { action, group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { AccountOCLPrompt } from './AccountOCLPrompt'

group('Components|Account/AccountOCLPrompt').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-account-ocl-prompt-container">
    <AccountOCLPrompt onPressOCLCta={action('onPressOCLCta')} />
  </Screen>
))
