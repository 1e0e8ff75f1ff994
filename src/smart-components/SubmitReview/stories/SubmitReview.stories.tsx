import { group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SubmitReview } from '../SubmitReview'

group('SmartComponents|SubmitReview/SubmitReview').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SubmitReview productId="123abc" />
  </Screen>
))
