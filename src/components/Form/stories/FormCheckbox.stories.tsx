/*
 * Catalogue stories for the form checkbox, each drawn on a padded screen. The playground reads its
 * props from the catalogue's controls.
 */
import { boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { FormCheckBox, type FormCheckBoxProps } from '../FormCheckBox'

/**
 * The props are spread last, so a story overrides only what it names: "disabled" keeps the label
 * "Check me" and the ticked value.
 */
const WrappedFormCheckBox = (props: FormCheckBoxProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <FormCheckBox
      formCheckBoxContainerTestId="storybook-test-id"
      label="Check me"
      value
      disabled={false}
      error={false}
      {...props}
    />
  </Screen>
)

group('Components|Form/FormCheckbox')
  .add('default', () => <WrappedFormCheckBox />)
  .add('disabled', () => <WrappedFormCheckBox disabled />)
  .add('error', () => <WrappedFormCheckBox error />)
  .add('playground', () => (
    <WrappedFormCheckBox
      label={text('label', 'Check me')}
      value={boolean('value', true)}
      disabled={boolean('disabled', false)}
      error={boolean('error', false)}
    />
  ))
