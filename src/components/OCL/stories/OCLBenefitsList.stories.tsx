/*
 * Shows the benefits grid on a plain screen, with no controls because it takes no props.
 */
import { group } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { OCLBenefitsList } from '../OCLBenefitsList/OCLBenefitsList'

group('Components|OCLBenefitsList').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <OCLBenefitsList />
  </Screen>
))
