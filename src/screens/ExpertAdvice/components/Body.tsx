import type { ReactNode } from 'react'
// eslint-disable-next-line no-restricted-imports -- the app's own Text holds plain words, no link within a sentence
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native'
import { breakLongWords } from '@/platform/longWords'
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
    <NativeText
      maxFontSizeMultiplier={fontScaleLimit(fontStyle)}
      style={[styles.text, fonts[fontStyle], style]}
      {...(onPress && {
        accessibilityRole: 'link',
        onPress: () => onPress(),
        ...pressKey('Enter', onPress),
      })}
    >
      {children}
    </NativeText>
  )
}
