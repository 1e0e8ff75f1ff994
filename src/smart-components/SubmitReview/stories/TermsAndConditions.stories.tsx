import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { TermsAndConditions } from '../TermsAndConditions'

group('SmartComponents|SubmitReview/TermsAndConditions').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <TermsAndConditions />
  </Screen>
))
