import type { PropsWithChildren } from 'react'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'

type ReanimatedCarouselItemProps = PropsWithChildren<{
  index: number
  /** The scroll position, counted in slides. */
  relativePosition: SharedValue<number>
  width: number
}>

/** A slide, which fades as it leaves its place. */
export function ReanimatedCarouselItem(props: ReanimatedCarouselItemProps) {
  const { index, relativePosition, width, children } = props
  const fade = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - 0.5 * Math.abs(relativePosition.get() - index)),
  }))
  return (
    <Animated.View testID="reanimated-carousel-item" style={[{ width }, fade]}>
      {children}
    </Animated.View>
  )
}
