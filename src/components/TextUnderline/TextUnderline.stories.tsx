/*
 * Registers a fixed and an adjustable entry for underlined text, both drawn through one padded
 * screen wrapper. The adjustable entry starts with the same words, colours and bar width of 2 as
 * the fixed one, but with HEADING_THREE instead of HEADING_TWO.
 */
import { color, group, number, select, text } from '@catalogue'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { TextUnderline, type TextUnderlineProps } from './TextUnderline'

/**
 * The styles that remain after these three are taken out become the choices of the font style
 * control.
 */
const { HEADING_SIX: _six, CTA: _cta, LINK_SMALL: _small, ...fontStyles } = FontStyle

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
