import { useEffect } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { usePageWidth } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { DeliveryVanIcon } from '../icons/DeliveryVanIcon'
import { Text } from '../Text/Text'

export type DeliveryQualificationProps = {
  /** How much of the bar is filled, from 0 to 100. */
  percentage: number
  message: string
  style?: StyleProp<ViewStyle>
}

const BAR = 8
const BADGE = 24
/** How far the track reaches out of the banner. */
const OVERHANG = 10

const styles = StyleSheet.create({
  banner: {
    marginHorizontal: SPACING_OUTSIDE,
    marginBottom: OVERHANG,
    padding: Spacing.S,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.BACKGROUND_LIGHT_GREEN,
  },
  besideBar: { paddingBottom: Spacing.S + Spacing.S },
  message: { textAlign: 'center', color: Colours.DARK_GREEN },
  track: {
    position: 'absolute',
    left: -1,
    right: -1,
    bottom: -OVERHANG,
    height: BADGE,
    overflow: 'hidden',
    borderRadius: BADGE / 2,
  },
  row: { height: BADGE, justifyContent: 'center' },
  bar: { height: BAR, borderRadius: BAR / 2, backgroundColor: Colours.PRIMARY_CTA },
  badge: {
    position: 'absolute',
    right: 0,
    width: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    backgroundColor: Colours.DARK_GREEN,
  },
})

/** Shows how much is missing for free delivery, as a message and as a van on a progress bar. */
export function DeliveryQualification({ percentage, message, style }: DeliveryQualificationProps) {
  const width = usePageWidth() - 2 * SPACING_OUTSIDE + 2
  // Any progress above zero is wide enough to show the whole van.
  const shown = percentage > 0 ? Math.max(BADGE / width, Math.min(100, percentage) / 100) : 0
  const offset = useSharedValue(-1)
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() * width }] }))
  useEffect(() => {
    const easing = Easing.inOut(Easing.ease)
    offset.set(withDelay(180, withTiming(shown - 1, { duration: 420, easing })))
  }, [offset, shown])
  return (
    <View
      testID="delivery-qualification"
      style={[styles.banner, percentage !== 0 && styles.besideBar, style]}
    >
      <Text
        fontStyle={FontStyle.EXTRA_SMALL}
        textTestId="delivery-qualification-alert"
        style={styles.message}
      >
        {message}
      </Text>
      <View style={styles.track}>
        <Animated.View
          testID="delivery-qualification-progress-bar-container"
          style={[styles.row, { width }, moved]}
        >
          <View testID="delivery-qualification-progress-bar" style={styles.bar} />
          <View style={styles.badge}>
            <DeliveryVanIcon size={15} strokeWidth={1.5} color={Colours.WHITE} />
          </View>
        </Animated.View>
      </View>
    </View>
  )
}
