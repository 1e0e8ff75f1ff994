import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'

type CarouselControlsIndicatorProps = {
  /** In slides, with a fraction between two. */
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

/** A dot, which takes on its colour as its slide comes. */
export function CarouselControlsIndicator({ relativePosition, index }: CarouselControlsIndicatorProps) {
  const styles = useStyles(sheet)
  const colours = [styles.indicatorActive.backgroundColor, styles.indicator.backgroundColor]
  const colour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      Math.abs(relativePosition.get() - index),
      [0, 1],
      colours,
      'RGB',
      // Without it the colour would jump at the start and creep at the end.
      { gamma: 1 },
    ),
  }))
  return <Animated.View testID="carousel-controls-indicator" style={[styles.indicator, colour]} />
}
