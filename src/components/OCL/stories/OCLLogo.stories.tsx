/*
 * Shows the club logo with its title, without any extra container style.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { OCLLogo } from '../OCLLogo/OCLLogo'

group('Components|OCLLogo').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OCLLogo />
  </Screen>
))
