/*
 * Draws a centred row with one indicator per slide. All of them share one scroll position and
 * differ in their index, from which each derives its own colour, so scrolling does not have to
 * render this row again.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { Spacing } from '@/theme/sizes'
import { CarouselControlsIndicator } from './CarouselControlsIndicator'

type CarouselControlsProps = {
  length: number
  relativePosition: SharedValue<number>
  /**
   * Overrides the row's own style where both set a value.
   */
  containerStyle?: StyleProp<ViewStyle>
}

const row = { flexDirection: 'row', justifyContent: 'center', gap: Spacing.S, marginTop: Spacing.S } as const

/** A dot for each slide. */
export const CarouselControls = ({ length, relativePosition, containerStyle }: CarouselControlsProps) => (
  <View testID="carousel-controls-container" style={[row, containerStyle]}>
    {Array.from({ length }, (_, i) => (
      <CarouselControlsIndicator key={i} index={i} relativePosition={relativePosition} />
    ))}
  </View>
)
