/*
 * Shows the labelled tick box in the component catalogue, with one wrapper that supplies the
 * defaults for each story.
 */
import { action, boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { CheckBoxContainer, type CheckBoxContainerProps } from '../CheckBoxContainer'

/**
 * The spread comes last, so a story names only what differs from these defaults. A press logs the
 * opposite of `checked` and leaves the row as it was, since nothing here stores the new value.
 */
const WrappedCheckBoxContainer = (props: CheckBoxContainerProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <CheckBoxContainer
      checkBoxContainerTestId="storybook-test-id"
      onChange={action('onChange')}
      checked={false}
      label="Click me!"
      disabled={false}
      {...props}
    />
  </Screen>
)

group('Components|CheckBoxContainer')
  .add('default', () => <WrappedCheckBoxContainer />)
  .add('checked', () => <WrappedCheckBoxContainer checked />)
  .add('disabled', () => <WrappedCheckBoxContainer disabled />)
  .add('playground', () => (
    <WrappedCheckBoxContainer
      checked={boolean('checked', false)}
      label={text('label', 'Click me!')}
      disabled={boolean('disabled', false)}
    />
  ))
