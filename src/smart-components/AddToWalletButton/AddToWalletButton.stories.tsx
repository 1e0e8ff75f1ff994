/*
 * Shows the wallet button in the catalogue on a screen of its own, without props.
 */
import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { AddToWalletButton } from './AddToWalletButton'

group('SmartComponents|AddToWalletButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <AddToWalletButton />
  </Screen>
))
