/*
 * Renders a row of dots and colours them from a shared scroll position. Each dot compares that
 * position with its own index in an animated style, so scrolling recolours the dots without
 * rendering the components again.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

type RelativePosition = {
  /** The scroll position in pages. It is fractional between two pages. */
  relativePosition: SharedValue<number>
}

type BulletIndicatorProps = RelativePosition & { length: number; containerStyle?: StyleProp<ViewStyle> }

/**
 * The radius is half the side, which makes the square a circle.
 */
const bullet = { width: 9, height: 9, borderRadius: 4.5, marginHorizontal: Spacing.XS }

function Bullet({ index, relativePosition }: RelativePosition & { index: number }) {
  const plain = useColour({ light: Colours.MEDIUM_GREY, dark: Colours.LIGHT_GREY })
  const active = useColour(Colours.INTERACTIVE)
  // The distance from the position picks the colour: 0 is active, 1 or more is plain. At position
  // 1.25, bullet 1 is a quarter of the way to plain and bullet 2 three quarters.
  const colour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(Math.abs(relativePosition.get() - index), [0, 1], [active, plain]),
  }))
  return <Animated.View testID="bullet-indicator" style={[bullet, colour]} />
}

/** Shows a bullet for each page. The highlight follows the scroll position. */
export const BulletIndicator = ({ length, relativePosition, containerStyle }: BulletIndicatorProps) => (
  <View
    testID="bullet-indicator-container"
    style={[{ flexDirection: 'row', alignSelf: 'center' }, containerStyle]}
  >
    {Array.from({ length }, (_, i) => (
      <Bullet key={i} index={i} relativePosition={relativePosition} />
    ))}
  </View>
)
