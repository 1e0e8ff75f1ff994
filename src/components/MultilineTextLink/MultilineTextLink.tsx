// eslint-disable-next-line no-restricted-imports -- the app's own Text holds plain words, no span of another colour
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native'
import { hint } from '@/platform/hint'
import { PressableText } from '@/platform/pressable'
import { pressKey } from '@/platform/pressKey'
import { WholeLink, withinWholeLink } from '@/platform/wholeLink'
import { Colours } from '@/theme/colours'
import { createStyles, useIsDark, useStyles } from '@/theme/darkMode'
import { fontScaleLimit, FontStyle, FontStyleSheet } from '@/theme/typeScale'

type MultilineTextLinkProps = {
  text: string
  /** The words at its end that look like a link. */
  link: string
  /** Called for a press on any part of the paragraph. */
  onPress?: () => void
  fontStyle?: FontStyle
  /** Applied last. */
  style?: StyleProp<TextStyle>
  accessibilityLabel?: string
  accessibilityHint?: string
  testID?: string
}

const sheet = createStyles({
  paragraph: { textAlign: 'justify' },
  link: { color: Colours.INTERACTIVE },
})

/** A paragraph that ends in a link and wraps as one text. */
export function MultilineTextLink(props: MultilineTextLinkProps) {
  const { fontStyle = FontStyle.BODY, testID: id } = props
  const styles = useStyles(sheet)
  const fonts = useStyles(FontStyleSheet)
  const isDark = useIsDark()
  const limit = fontScaleLimit(fontStyle)
  const press = () => props.onPress?.()
  // Without a role of its own, TalkBack would take each part for another link, which opens nothing.
  const part = { accessibilityRole: 'text', maxFontSizeMultiplier: limit } as const
  return (
    <WholeLink
      onPress={press}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
    >
      <PressableText
        {...withinWholeLink}
        testID={id}
        accessibilityRole="link"
        accessibilityLabel={props.accessibilityLabel}
        {...hint(props.accessibilityHint)}
        maxFontSizeMultiplier={limit}
        onPress={press}
        {...pressKey('Enter', press)}
        style={[fonts[fontStyle], fonts[isDark ? 'light' : 'dark'], styles.paragraph, props.style]}
      >
        <NativeText {...part}>{`${props.text} `}</NativeText>
        <NativeText {...part} testID={`${id}-link`} style={styles.link}>
          {props.link}
        </NativeText>
      </PressableText>
    </WholeLink>
  )
}
