import { action, group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { SubscriptionFrequencyInput } from './SubscriptionFrequencyInput'

group('SmartComponents|Subscription/SubscriptionFrequencyInput').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SubscriptionFrequencyInput value="Some value" onPressInput={action('onPressInput')} />
  </Screen>
))
