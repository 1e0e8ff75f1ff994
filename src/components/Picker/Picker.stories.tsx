/*
 * Catalogue entries for `Picker`. A choice is only reported to `action`; nothing stores it, so
 * `value` stays as the story gave it.
 */
import { action, group, object, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Picker, type PickerProps } from './Picker'

const options = [
  { label: 'Value one', value: 'val-1' },
  { label: 'Value two', value: 'val-2' },
  { label: 'Value three', value: 'val-3' },
]

const WrappedPicker = (props: Pick<PickerProps, 'options' | 'value'>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Picker onChange={action('onChange')} pickerTestId="storybook-test-id" {...props} />
  </Screen>
)

// Entering a value that no option has makes the picker add its blank row.
group('Components|Picker')
  .add('default', () => <WrappedPicker options={options} value="val-3" />)
  .add('playground', () => (
    <WrappedPicker options={object('options', options)} value={text('value', 'val-3')} />
  ))
