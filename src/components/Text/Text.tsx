import { use } from 'react'
// eslint-disable-next-line no-restricted-imports -- this is what takes its place
import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native'
import { unhyphenated, watchWords } from '@/platform/brokenWord'
import { hint } from '@/platform/hint'
import { useLineScale } from '@/platform/lineScale'
import { ReadAs } from '@/platform/readAs'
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
  | 'aria-hidden'
  | 'selectable'

export type TextProps = Pick<NativeTextProps, PassedOn | 'style'> & {
  children?: Content | Content[]
  fontStyle?: FontStyle
  /** Use "light" on dark backgrounds and "dark" on light ones. By default the text follows the colour scheme. */
  display?: 'light' | 'dark'
  textTestId?: string
}

type PlainTextProps = TextProps & {
  /** Has phones read the text too, where its label leaves out something essential. */
  isReadWhole?: boolean
}

const written = (content: Content) => (content || content === 0 ? String(content) : '')

/** Computes the props that `Text` and `AnimatedText` share. */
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
  const lineScale = useLineScale()
  const limit = rest.allowFontScaling === false ? undefined : maxFontSizeMultiplier
  const font = styles[fontStyle]
  return {
    ...rest,
    ...hint(accessibilityHint),
    maxFontSizeMultiplier,
    // Dutch words can be longer than a line. Hyphenation is slow on Android, so English goes without it.
    android_hyphenationFrequency: isDutch ? ('normal' as const) : ('none' as const),
    testID: textTestId,
    look: [
      styles[display ?? (isDark ? 'light' : 'dark')],
      font,
      styles.common,
      // The lines keep to the letters.
      !!limit && limit < lineScale && { lineHeight: (font.lineHeight * limit) / lineScale },
    ],
    children: Array.isArray(children) ? children.map(written).join('') : written(children),
  }
}

/** The component for all of the app's text. It uses a style of the type scale, and limits the system's font scaling. */
export function Text({ style, isReadWhole, ...props }: PlainTextProps) {
  const { look, ...text } = useTextProps(props)
  const onBreak = use(BrokenWordContext)
  const drawn = (
    <NativeText
      {...text}
      {...(onBreak && watchWords(onBreak))}
      style={[look, onBreak && unhyphenated, style]}
    />
  )
  return isReadWhole ? (
    <ReadAs label={props.accessibilityLabel ?? ''} text={text.children}>
      {drawn}
    </ReadAs>
  ) : (
    drawn
  )
}
