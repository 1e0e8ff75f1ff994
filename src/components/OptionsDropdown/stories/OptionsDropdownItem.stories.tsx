/*
 * Shows a single dropdown row in the catalogue, outside its menu, with fixed content or with value
 * and text from controls. The wrapper requires those two props and supplies the rest, reporting
 * presses to the catalogue.
 */
import { action, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { OptionsDropdownItem } from '../OptionsDropdownItem'

const WrappedOptionsDropdownItem = (props: { value: string; text: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <OptionsDropdownItem
      accessibilityHint=""
      accessibilityLabel=""
      optionsDropdownItemTestId="storybook-test-id"
      onPress={action('onPress')}
      {...props}
    />
  </Screen>
)

group('Components|OptionsDropdown/OptionsDropdownItem')
  .add('default', () => <WrappedOptionsDropdownItem value="im-an-option" text="Im an option" />)
  .add('playground', () => (
    <WrappedOptionsDropdownItem value={text('value', 'im-an-option')} text={text('text', 'Im an option')} />
  ))
