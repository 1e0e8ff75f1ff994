/*
 * Catalogue entries for the button that looks like a field, one with a fixed value and one whose
 * value is edited in the catalogue. Both use one wrapper, which adds the side padding and passes
 * presses to `action`.
 */
import { action, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { FauxFormInput } from './FauxFormInput'

const WrappedFauxFormInput = ({ value }: { value: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <FauxFormInput fauxFormTestId="storybook-test-id" value={value} onPress={action('onPress')} />
  </Screen>
)

group('Components|FauxFormInput')
  .add('default', () => <WrappedFauxFormInput value="Input value here" />)
  .add('playground', () => <WrappedFauxFormInput value={text('Input value here', 'Input value here')} />)
