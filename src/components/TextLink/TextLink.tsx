import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

export type TextLinkProps = {
  /** The text before the link. */
  text?: string
  linkText: string
  onPressLink?: () => void
  disabled?: boolean
  fontStyle?: FontStyle
  accessibilityLabel?: string
  accessibilityHint?: string
  style?: StyleProp<ViewStyle>
  textLinkTestID?: string
}

const sheet = createStyles({
  // The link is no wider than its text, so that a press beside it does nothing.
  link: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingTop: Spacing.XXS },
  words: { maxWidth: '100%' },
  linkText: { color: Colours.INTERACTIVE },
})

/** A link with an introductory text. Both form one control for touch, keyboard and screen readers. */
export function TextLink(props: TextLinkProps) {
  const { text, onPressLink, disabled = false, fontStyle = FontStyle.MEDIUM, textLinkTestID: id } = props
  const styles = useStyles(sheet)
  return (
    <Touchable
      activeOpacity={1}
      touchableTestId={`${id}-container`}
      accessibilityRole="link"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      words={props.linkText}
      disabled={disabled}
      hitSlop={12}
      onPress={() => onPressLink?.()}
      style={[styles.link, props.style, styles.row]}
    >
      {!!text && (
        <Text fontStyle={fontStyle} textTestId={`${id}-text`}>
          {text}
        </Text>
      )}
      <View testID={`${id}-link`} style={styles.words}>
        <Text fontStyle={fontStyle} textTestId={`${id}-link-text`} style={styles.linkText}>
          {props.linkText}
        </Text>
      </View>
    </Touchable>
  )
}
