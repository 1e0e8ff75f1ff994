import { color, group, number, select, text } from '@catalogue'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { TextUnderline, type TextUnderlineProps } from './TextUnderline'

const fontStyles = {
  HEADING_ONE: FontStyle.HEADING_ONE,
  HEADING_TWO: FontStyle.HEADING_TWO,
  HEADING_THREE: FontStyle.HEADING_THREE,
  HEADING_FOUR: FontStyle.HEADING_FOUR,
  HEADING_FIVE: FontStyle.HEADING_FIVE,
  EXTRA_LARGE: FontStyle.EXTRA_LARGE,
  LARGE: FontStyle.LARGE,
  MEDIUM: FontStyle.MEDIUM,
  SMALL: FontStyle.SMALL,
  EXTRA_SMALL: FontStyle.EXTRA_SMALL,
  BODY: FontStyle.BODY,
  BUTTON: FontStyle.BUTTON,
  LINK: FontStyle.LINK,
}

const WrappedTextUnderline = (props: TextUnderlineProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <TextUnderline textTestID="storybook-test-id" {...props} />
  </Screen>
)

group('Components|TextUnderline')
  .add('default', () => (
    <WrappedTextUnderline
      fontStyle={FontStyle.HEADING_TWO}
      text="Underline me"
      textColor={Colours.BODY}
      borderBottomColor={Colours.KELP}
      borderBottomWidth={2}
    />
  ))
  .add('playground', () => (
    <WrappedTextUnderline
      fontStyle={select<FontStyle>('fontStyle', FontStyle.HEADING_THREE, fontStyles)}
      text={text('text', 'Underline me')}
      textColor={color('textColor', Colours.BODY)}
      borderBottomColor={color('borderBottomColor', Colours.KELP)}
      borderBottomWidth={number('borderBottomWidth', 2)}
    />
  ))
