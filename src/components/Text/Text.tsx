import type { TextProps as NativeTextProps } from 'react-native'
import Animated from 'react-native-reanimated'
import { hint } from '@/platform/hint'
import { useIsDark, useStyles } from '@/theme/darkMode'
import { fontScaleLimit, FontStyle, FontStyleSheet } from '@/theme/typeScale'

type Content = string | number | null | undefined | false

type PassedOn =
  | 'numberOfLines'
  | 'allowFontScaling'
  | 'maxFontSizeMultiplier'
  | 'accessibilityLabel'
  | 'accessibilityHint'
  | 'accessibilityRole'
  | 'accessibilityLiveRegion'
  | 'accessible'
  | 'selectable'

export type TextProps = Pick<NativeTextProps, PassedOn> & {
  children?: Content | Content[]
  fontStyle?: FontStyle
  /** Light text for dark grounds or the reverse; by default what the scheme wants. */
  display?: 'light' | 'dark'
  /** Applied last; may hold animated values. */
  style?: React.ComponentProps<typeof Animated.Text>['style']
  textTestId?: string
}

const written = (content: Content) => (content || content === 0 ? String(content) : '')

/** All of the app's text: one plain text in a style of the type scale, enlarged by the system no further than it fits. */
export function Text({
  children,
  fontStyle = FontStyle.BODY,
  display,
  style,
  textTestId,
  accessibilityHint,
  maxFontSizeMultiplier = fontScaleLimit(fontStyle),
  ...rest
}: TextProps) {
  const styles = useStyles(FontStyleSheet)
  const isDark = useIsDark()
  return (
    <Animated.Text
      {...rest}
      {...hint(accessibilityHint)}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      testID={textTestId}
      style={[styles[display ?? (isDark ? 'light' : 'dark')], styles[fontStyle], styles.common, style]}
    >
      {Array.isArray(children) ? children.map(written).join('') : written(children)}
    </Animated.Text>
  )
}
