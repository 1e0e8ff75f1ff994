import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'

type CarouselControlsIndicatorProps = {
  /** The scroll position, counted in slides. It is fractional between two slides. */
  relativePosition: SharedValue<number>
  index: number
}

const sheet = createStyles({
  indicator: {
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: { light: Colours.MEDIUM_GREY, dark: Colours.DARK_GREY },
  },
  indicatorActive: { backgroundColor: Colours.INTERACTIVE },
})

/** A dot that takes on the active colour as its slide scrolls into view. */
export function CarouselControlsIndicator({ relativePosition, index }: CarouselControlsIndicatorProps) {
  const styles = useStyles(sheet)
  const colours = [styles.indicatorActive.backgroundColor, styles.indicator.backgroundColor]
  const colour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      // Rounded, because a tiny distance gives a channel such as 9e-7, and phones end the app on such a colour.
      Math.round(Math.abs(relativePosition.get() - index) * 1000) / 1000,
      [0, 1],
      colours,
      'RGB',
      // With the default gamma, the colour would change abruptly at the start and slowly at the end.
      { gamma: 1 },
    ),
  }))
  return <Animated.View testID="carousel-controls-indicator" style={[styles.indicator, colour]} />
}
