import type { ReactNode } from 'react'
import {
  View,
  type AccessibilityRole,
  type Insets,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

export type FauxLinkProps = {
  text?: string
  onPress?: () => void
  /** Takes no presses, but looks the same. */
  disabled?: boolean
  icon?: ReactNode
  /** Puts the icon after the text. */
  iconReversed?: boolean
  fontStyle?: FontStyle
  /** The row's own layout styles override this. */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  accessibilityRole?: AccessibilityRole
  accessibilityLabel?: string
  accessibilityHint?: string
  'aria-checked'?: boolean
  hitSlop?: Insets | number
  fauxLinkTestId?: string
}

const sheet = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  reversed: { flexDirection: 'row-reverse' },
  text: { color: Colours.INTERACTIVE },
  gapAfter: { marginRight: Spacing.S },
  gapBefore: { marginLeft: Spacing.S },
})

/** This makes a line of text tall enough to tap. The sides get no extra area, as another link may be next to it. */
const touchArea = { top: 12, bottom: 12 }

/** A text, an icon or both that look like a link and act as a button. */
export function FauxLink(props: FauxLinkProps) {
  const { text, disabled = false, icon, iconReversed, fauxLinkTestId: id } = props
  const styles = useStyles(sheet)
  return (
    <Touchable
      activeOpacity={1}
      touchableTestId={id}
      accessibilityRole={props.accessibilityRole ?? 'link'}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      words={text}
      aria-checked={props['aria-checked']}
      hitSlop={props.hitSlop ?? touchArea}
      disabled={disabled}
      onPress={() => props.onPress?.()}
      style={[props.style, styles.row, iconReversed && styles.reversed]}
    >
      {icon && (
        <View
          testID={id && `${id}-icon-container`}
          style={iconReversed ? styles.gapBefore : text ? styles.gapAfter : undefined}
        >
          {icon}
        </View>
      )}
      {!!text && (
        <Text
          textTestId={id && `${id}-text`}
          fontStyle={props.fontStyle ?? FontStyle.LINK}
          style={[styles.text, props.textStyle]}
        >
          {text}
        </Text>
      )}
    </Touchable>
  )
}
