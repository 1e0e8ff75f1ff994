import { action, group } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { UseLocationButton } from './UseLocationButton'

group('SmartComponents|UseLocationButton').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <UseLocationButton onReceiveLocation={action('onReceiveLocation')} />
    </View>
  </Screen>
))
