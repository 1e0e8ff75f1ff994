/*
 * Draws a bordered card with an icon above at most two centred lines of text, all of it one
 * touchable. The handler decides whether the card presents itself as a button. The icon, text and
 * border share one interactive colour.
 */
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BORDER_WIDTH, BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import type { IconProps } from '../icons/createSvg'
import { Text } from '../Text/Text'
import { wholeLines } from '../Text/wholeLines'
import { Touchable } from '../Touchable/Touchable'

type IconButtonCardProps = {
  /**
   * The component itself and not an element, because the card sets its size, stroke width and
   * colour.
   */
  Icon: ComponentType<IconProps>
  text?: string
  /**
   * Without it the card has no button role and keeps its full opacity while it is touched.
   */
  onPress?: () => void
  accessibilityLabel?: string
  accessibilityHint?: string
  /**
   * The start of the ids of the parts: "help" gives "help-touchable", "help-icon" and "help-text".
   * Without it the parts get no id.
   */
  iconButtonCardTestId?: string
}

const sheet = createStyles({
  card: {
    flexGrow: 1,
    // In a square cell two lines of text reach a little into the padding.
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacing.S,
    paddingVertical: Spacing.M,
    borderWidth: BORDER_WIDTH,
    borderColor: Colours.INTERACTIVE,
    borderRadius: BorderRadius.MEDIUM,
  },
  icon: { marginBottom: Spacing.S },
  text: { ...wholeLines, textAlign: 'center', color: Colours.INTERACTIVE },
})

export function IconButtonCard(props: IconButtonCardProps) {
  const { Icon, text, onPress, iconButtonCardTestId: id } = props
  const styles = useStyles(sheet)
  // The icon takes its colour as a prop, so the style sheet cannot supply it as it does for the
  // text and border.
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <Touchable
      touchableTestId={id && `${id}-touchable`}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      words={text}
      activeOpacity={onPress ? undefined : 1}
      onPress={() => onPress?.()}
      style={styles.card}
    >
      <View testID={id && `${id}-icon`} style={styles.icon}>
        <Icon size={38} strokeWidth={2.2} color={colour} />
      </View>
      <Text textTestId={id && `${id}-text`} fontStyle={FontStyle.SMALL} numberOfLines={2} style={styles.text}>
        {text}
      </Text>
    </Touchable>
  )
}
