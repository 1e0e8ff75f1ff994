/*
 * Draws a count in a small bubble at the top right corner of whatever it wraps. The children are
 * rendered in any case, and the bubble is positioned absolutely, so they do not move when it comes
 * or goes. Its offset and colour depend on the platform.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { device } from '@/platform/device'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'

type BadgeProps = {
  /** The element that the bubble is attached to. */
  children?: ReactNode
  /**
   * Missing, zero and negative counts show no bubble.
   */
  count?: number
  containerTestId?: string
  containerStyles?: StyleProp<ViewStyle>
  badgeStyles?: StyleProp<ViewStyle>
}

const isAndroid = device.os === 'android'
const size = normalizeSize(18)

const styles = StyleSheet.create({
  container: { justifyContent: 'center' },
  bubble: {
    position: 'absolute',
    top: -6,
    right: isAndroid ? -20 : -12,
    alignItems: 'center',
    justifyContent: 'center',
    // A circle, until three digits need more.
    minWidth: size,
    height: size,
    paddingHorizontal: 2,
    borderRadius: size / 2,
    backgroundColor: isAndroid ? Colours.BADGE_BLUE : Colours.BADGE_RED,
  },
})

/**
 * A count of 9 still gets the larger font, 10 the smaller one. Font scaling is off because the
 * bubble's height is fixed and enlarged digits would outgrow it.
 */
export const Badge = ({ children, count = 0, ...props }: BadgeProps) => (
  <View testID={props.containerTestId} style={[styles.container, props.containerStyles]}>
    {children}
    {count > 0 && (
      <View testID="badge-container" style={[styles.bubble, props.badgeStyles]}>
        <Text
          textTestId="badge-text"
          display="light"
          fontStyle={count < 10 ? FontStyle.SMALL : FontStyle.EXTRA_SMALL}
          allowFontScaling={false}
        >
          {count}
        </Text>
      </View>
    )}
  </View>
)
