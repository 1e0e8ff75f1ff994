/*
 * Shows the chooser at 0, where the decrease button is disabled. The value comes from the entry or
 * its control, so pressing the increase button fires its action but leaves the number as it is.
 */
import { action, group, number } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { NumberChooser, type NumberChooserProps } from './NumberChooser'

/**
 * Accepts just the value, since the handlers are fixed to catalogue actions.
 */
const WrappedNumberChooser = (props: Pick<NumberChooserProps, 'value'>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      <NumberChooser
        containerTestId="storybook-test-id"
        onDecrease={action('onDecrease')}
        onIncrease={action('onIncrease')}
        {...props}
      />
    </View>
  </Screen>
)

group('Components|NumberChooser')
  .add('default', () => <WrappedNumberChooser value={0} />)
  .add('playground', () => <WrappedNumberChooser value={number('value', 0)} />)
