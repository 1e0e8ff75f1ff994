import { use } from 'react'
// eslint-disable-next-line no-restricted-imports -- this is what takes its place
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native'
import { unhyphenated, watchWords } from '@/platform/brokenWord'
import { hint } from '@/platform/hint'
import { sharedRegionConfig, SupportedLocale } from '@/regional/sharedRegionConfig'
import { useIsDark, useStyles } from '@/theme/darkMode'
import { fontScaleLimit, FontStyle, FontStyleSheet } from '@/theme/typeScale'
import { BrokenWordContext } from './brokenWord'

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

export type TextProps = Pick<NativeTextProps, PassedOn | 'style'> & {
  children?: Content | Content[]
  fontStyle?: FontStyle
  /** Light text for dark grounds or the reverse; by default what the scheme wants. */
  display?: 'light' | 'dark'
  textTestId?: string
}

const written = (content: Content) => (content || content === 0 ? String(content) : '')

/** For the two components that draw text. */
export function useTextProps({
  children,
  fontStyle = FontStyle.BODY,
  display,
  textTestId,
  accessibilityHint,
  maxFontSizeMultiplier = fontScaleLimit(fontStyle),
  ...rest
}: Omit<TextProps, 'style'>) {
  const styles = useStyles(FontStyleSheet)
  const isDark = useIsDark()
  const isDutch = sharedRegionConfig.locale === SupportedLocale.NL_NL
  return {
    ...rest,
    ...hint(accessibilityHint),
    maxFontSizeMultiplier,
    // Dutch words get longer than a line. Looking for the place takes Android time that English can do without.
    android_hyphenationFrequency: isDutch ? ('normal' as const) : ('none' as const),
    testID: textTestId,
    look: [styles[display ?? (isDark ? 'light' : 'dark')], styles[fontStyle], styles.common],
    children: Array.isArray(children) ? children.map(written).join('') : written(children),
  }
}

/** All of the app's text: one plain text in a style of the type scale, enlarged by the system no further than it fits. */
export function Text({ style, ...props }: TextProps) {
  const { look, ...text } = useTextProps(props)
  const onBreak = use(BrokenWordContext)
  return (
    <NativeText
      {...text}
      {...(onBreak && watchWords(onBreak))}
      style={[look, onBreak && unhyphenated, style]}
    />
  )
}
