import type { TextStyle } from 'react-native'
import { Text, type TextProps } from '@/components/Text/Text'
import { ownEntry } from '@/composer/ownEntry'
import type { Accessibility } from '@/composer/pressOf'
import { presets, text as colours } from '@/composer/style/presets'
import { useColour } from '@/theme/darkMode'
import { FontStyle } from '@/theme/typeScale'
import { wrapBalance } from '@/utils/text'

const sizes = {
  h1: FontStyle.HEADING_ONE,
  h2: FontStyle.HEADING_TWO,
  h3: FontStyle.HEADING_THREE,
  h4: FontStyle.HEADING_FOUR,
  h5: FontStyle.HEADING_FIVE,
  h6: FontStyle.HEADING_SIX,
  xs: FontStyle.EXTRA_SMALL,
  sm: FontStyle.SMALL,
  md: FontStyle.MEDIUM,
  lg: FontStyle.LARGE,
  xl: FontStyle.EXTRA_LARGE,
  button: FontStyle.BUTTON,
  body: FontStyle.BODY,
}
export type TextSize = keyof typeof sizes

export type TextProperties = {
  text?: string
  size?: TextSize
  align?: TextStyle['textAlign']
  color?: keyof typeof colours
  /** Spreads the text evenly over this many lines. It does not truncate the text. */
  numberOfLines?: number
  accessibility?: Accessibility
}

export type TextWidgetProps = Pick<
  TextProps,
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'allowFontScaling'
  | 'maxFontSizeMultiplier'
  | 'style'
> & {
  properties?: TextProperties
  /** The maximum number of lines shown. */
  numberOfLines?: number
  /** Takes the room that is left in a row. */
  grow?: boolean
}

/** The text component that all widgets use. */
export function TextWidget(props: TextWidgetProps) {
  const { text, size, align, color, numberOfLines = 0, accessibility } = props.properties ?? {}
  return (
    <Text
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      accessibilityRole={props.accessibilityRole}
      numberOfLines={props.numberOfLines}
      allowFontScaling={props.allowFontScaling}
      maxFontSizeMultiplier={props.maxFontSizeMultiplier}
      textTestId={accessibility?.testID}
      fontStyle={ownEntry(sizes, size) ?? FontStyle.BODY}
      style={[
        { color: useColour(ownEntry(colours, color) ?? colours.Black) },
        props.style,
        props.grow && presets.grow,
        { textAlign: align ?? 'left' },
      ]}
    >
      {text && numberOfLines >= 2 ? wrapBalance({ str: String(text), lines: numberOfLines }).trimEnd() : text}
    </Text>
  )
}
