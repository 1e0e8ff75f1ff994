/*
 * Draws an icon in a circle with an optional caption, all inside one touchable, so a press on the
 * caption counts as well. The circle's side is computed from `size` and also decides how much
 * extra touch area is added.
 */
import type { ComponentType } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { BORDER_WIDTH, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import type { IconProps } from '../icons/createSvg'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

export type RoundIconButtonProps = {
  Icon: ComponentType<IconProps>
  /** The size of the icon. The circle is 1.7 times as wide. */
  size?: number
  /**
   * Colours only the icon; the ring and the caption keep the interactive colour.
   */
  color?: string
  filled?: boolean
  /** Under the circle. */
  text?: string
  /** Without it the button is disabled. */
  onPress?: () => void
  activeOpacity?: number
  isSingle?: boolean
  /** The style of the circle. */
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  accessibilityHint?: string
  /**
   * Without it the `id &&` guards leave the ids of the parts undefined.
   */
  roundIconButtonTestId?: string
}

const sheet = createStyles({
  button: { alignItems: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    borderWidth: BORDER_WIDTH,
    borderColor: Colours.INTERACTIVE,
  },
  icon: { marginTop: 2 },
  text: { marginTop: Spacing.S, textAlign: 'center', color: Colours.INTERACTIVE },
})

export function RoundIconButton(props: RoundIconButtonProps) {
  const { Icon, size = 28, text, onPress, roundIconButtonTestId: id } = props
  const styles = useStyles(sheet)
  const interactive = useColour(Colours.INTERACTIVE)
  // For size 20 the product is 34. If `normalizeSize` leaves that as it is, `hitSlop` adds (44 -
  // 34) / 2 = 5 on each side, which makes the touch area 44 wide. Above 44 the difference is
  // negative, and `Math.max` holds it at 0. The side comes last in the circle's styles, so `style`
  // cannot change the width or height.
  const side = normalizeSize(1.7 * size)
  return (
    <Touchable
      touchableTestId={id && `${id}-touchable`}
      accessibilityRole="button"
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      activeOpacity={props.activeOpacity}
      isSingle={props.isSingle}
      disabled={!onPress}
      onPress={() => onPress?.()}
      hitSlop={Math.max(0, (44 - side) / 2)}
      style={styles.button}
    >
      <View
        testID={id && `${id}-icon-container`}
        style={[styles.circle, props.style, { width: side, height: side }]}
      >
        <Icon
          svgTestID={id && `${id}-icon`}
          size={size}
          filled={props.filled}
          color={props.color ?? interactive}
          style={styles.icon}
        />
      </View>
      {!!text && (
        <Text textTestId={id && `${id}-text`} fontStyle={FontStyle.SMALL} style={styles.text}>
          {text}
        </Text>
      )}
    </Touchable>
  )
}
