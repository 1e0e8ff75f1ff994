/*
 * Shows the tick box in the component catalogue in its plain, checked, disabled and editable
 * forms.
 */
import { action, boolean, group, number, text } from '@catalogue'
import { Colours } from '@/theme/colours'
import { Screen } from '../../Screen/Screen'
import { CheckBox, type CheckBoxProps } from '../CheckBox'

/**
 * The story's props come last and replace these defaults. `onChange` is set here, so the pressable
 * form is shown, but a press is only logged: `checked` stays as the story gave it.
 */
const WrappedCheckBox = (props: Partial<CheckBoxProps>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <CheckBox
      checkboxTestId="storybook-test-id"
      size={20}
      color={Colours.BRAND_PRIMARY}
      onChange={action('onChange')}
      checked={false}
      disabled={false}
      {...props}
    />
  </Screen>
)

group('Components|CheckBox')
  .add('default', () => <WrappedCheckBox />)
  .add('checked', () => <WrappedCheckBox checked />)
  .add('disabled', () => <WrappedCheckBox disabled />)
  .add('playground', () => (
    <WrappedCheckBox
      size={number('size', 20)}
      disabled={boolean('disabled', false)}
      color={text('color', Colours.BRAND_PRIMARY)}
      checked={boolean('checked', false)}
    />
  ))
