/*
 * Renders themed text, which becomes a link once onPress is given. Base style, font and the
 * caller's style are merged in that order, and the limit for enlarged text depends on the same
 * fontStyle as the font.
 */
import type { ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { breakLongWords } from '@/platform/longWords'
import { PressableText } from '@/platform/pressable'
import { pressKey } from '@/platform/pressKey'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { fontScaleLimit, FontStyle, FontStyleSheet, LineHeight } from '@/theme/typeScale'

type BodyProps = {
  children?: ReactNode
  fontStyle?: FontStyle
  onPress?: () => void
  /** This style overrides all others. */
  style?: StyleProp<TextStyle>
}

const sheet = createStyles({
  text: {
    textAlign: 'justify',
    lineHeight: LineHeight.BODY,
    color: { light: Colours.BODY, dark: Colours.LIGHT },
    ...breakLongWords,
  },
})

/** A paragraph. Nested in another one, it becomes part of that one's sentence. */
export function Body({ children, fontStyle = FontStyle.BODY, onPress, style }: BodyProps) {
  const styles = useStyles(sheet)
  const fonts = useStyles(FontStyleSheet)
  return (
    <PressableText
      maxFontSizeMultiplier={fontScaleLimit(fontStyle)}
      style={[styles.text, fonts[fontStyle], style]}
      {...(onPress && {
        accessibilityRole: 'link',
        // The wrapper drops the press event, so the handler runs without arguments. If onPress is
        // missing, the spread adds nothing, and the text gets neither the link role nor the Enter
        // key.
        onPress: () => onPress(),
        ...pressKey('Enter', onPress),
      })}
    >
      {children}
    </PressableText>
  )
}
