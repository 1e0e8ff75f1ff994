/*
 * Catalogue stories for the form's text input, each drawn on a padded screen. The playground takes
 * each prop that it passes from a control.
 */
import { boolean, group, number, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { FormInput, type FormInputProps } from '../FormInput'

/**
 * The defaults come before the spread, so a story's own props win: the error story keeps the label
 * "Email" and an empty value, and adds only its message.
 */
const WrappedFormInput = (props: FormInputProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <FormInput label="Email" value="" placeholder="Your email address" {...props} />
  </Screen>
)

group('Components|Form/FormInput')
  .add('default', () => <WrappedFormInput required />)
  .add('error', () => <WrappedFormInput error="Oops, Something went wrong" />)
  .add('notRequired', () => <WrappedFormInput error="Oops, Something went wrong" />)
  .add('playground', () => (
    <WrappedFormInput
      label={text('label', 'Email')}
      value={text('value', '')}
      placeholder={text('placeholder', 'Your email address')}
      error={text('error', 'Oops, Something went wrong')}
      maxLength={number('maxLength', 100)}
      required={boolean('required', true)}
    />
  ))
