/*
 * Shows the chip in its active and inactive looks, and in a playground where a control switches
 * between them. The wrapper holds no state, so a press is only reported to the catalogue and does
 * not change which look is drawn.
 */
import { action, boolean, group } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { OptionButton } from './OptionButton'

const WrappedOptionButton = ({ active }: { active: boolean }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row', paddingHorizontal: SPACING_OUTSIDE }}>
      <OptionButton active={active} onPress={action('onPress')} optionButtonTestId="storybook-test-id">
        <Text textTestId="storybook-test-id">Children</Text>
      </OptionButton>
    </View>
  </Screen>
)

group('Components|OptionButton')
  .add('default', () => <WrappedOptionButton active />)
  .add('inActive', () => <WrappedOptionButton active={false} />)
  .add('playground', () => <WrappedOptionButton active={boolean('active', true)} />)
