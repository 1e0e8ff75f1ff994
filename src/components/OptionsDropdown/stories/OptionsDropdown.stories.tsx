/*
 * Shows the dropdown in the catalogue with two fixed options, and reports the value of the one
 * that is pressed.
 */
import { action, group } from '@catalogue'
import { View } from 'react-native'
import { Screen } from '../../Screen/Screen'
import { OptionsDropdown } from '../OptionsDropdown'

/**
 * The values differ from the texts, so the reported press shows which of the two is handed back.
 */
const options = [
  { value: 'some option value 1', text: 'some option text 1' },
  { value: 'some option value 2', text: 'some option text 2' },
]

group('Components|OptionsDropdown/OptionsDropdown').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View>
      <OptionsDropdown
        optionsDropdownTestId="storybook-test-id"
        options={options}
        onPressItem={action('onPressItem')}
      />
    </View>
  </Screen>
))
