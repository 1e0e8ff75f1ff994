/*
 * Catalogue stories for the form's error message: one with a fixed text, and a playground whose
 * text comes from a control that starts with the same words.
 */
import { group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { FormError } from '../FormError'

const WrappedFormError = ({ error }: { error: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <FormError formErrorTestId="storybook-test-id" error={error} />
  </Screen>
)

group('Components|Form/FormError')
  .add('default', () => <WrappedFormError error="Oops, something went wrong" />)
  .add('playground', () => <WrappedFormError error={text('error', 'Oops, something went wrong')} />)
