import { action, group } from '@catalogue'
import { Screen } from '@/components/Screen/Screen'
import { UseLocationButton } from './UseLocationButton'

group('SmartComponents|UseLocationButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <UseLocationButton onReceiveLocation={action('onReceiveLocation')} />
  </Screen>
))
