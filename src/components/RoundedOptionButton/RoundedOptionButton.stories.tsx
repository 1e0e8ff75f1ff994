/*
 * Shows the option pill in the catalogue: unselected, selected, and with props from the
 * catalogue's controls. `optionSelected` comes from the story and not from the press, so a press
 * only reports to the `onPress` action and the pill keeps its look.
 */
import { action, boolean, group, number, text } from '@catalogue'
import { View } from 'react-native'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { RoundedOptionButton, type RoundedOptionButtonProps } from './RoundedOptionButton'

/**
 * The props are spread last, so a story can replace these defaults. The row keeps the pill as wide
 * as its content; in a column it would stretch.
 */
const WrappedRoundedOptionButton = (props: RoundedOptionButtonProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row', paddingHorizontal: SPACING_OUTSIDE }}>
      <RoundedOptionButton
        onPress={action('onPress')}
        accessibilityHint=""
        accessibilityLabel=""
        roundedOptionButtonTestId="storybook-test-id"
        {...props}
      />
    </View>
  </Screen>
)

group('Components|RoundedOptionButton')
  .add('default', () => (
    <WrappedRoundedOptionButton optionValue="option" index={0} optionSelected={false} optionLabel="Option" />
  ))
  .add('selected', () => (
    <WrappedRoundedOptionButton optionValue="option" index={0} optionSelected optionLabel="Option" />
  ))
  .add('playground', () => (
    <WrappedRoundedOptionButton
      optionValue={text('optionValue', 'option')}
      index={number('index', 0)}
      optionSelected={boolean('optionSelected', false)}
      optionLabel={text('optionLabel', 'Option')}
    />
  ))
