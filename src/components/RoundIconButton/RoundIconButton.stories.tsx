/*
 * Shows a round search button in the catalogue, once with fixed props and once with text, size and
 * opacity from the catalogue's controls. Neither story passes `onPress`, so both show the button
 * in its disabled state.
 */
import { group, number, text } from '@catalogue'
import { SearchIcon } from '../icons/SearchIcon'
import { Screen } from '../Screen/Screen'
import { RoundIconButton } from './RoundIconButton'

group('Components|RoundIconButton')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <RoundIconButton
        Icon={SearchIcon}
        roundIconButtonTestId="storybook-test-id"
        text="Some text"
        size={20}
        activeOpacity={1}
      />
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <RoundIconButton
        Icon={SearchIcon}
        roundIconButtonTestId="storybook-test-id"
        text={text('text', 'Some text')}
        size={number('size', 20)}
        activeOpacity={number('activeOpacity', 1)}
      />
    </Screen>
  ))
