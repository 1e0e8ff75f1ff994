import type { PropsWithChildren } from 'react'
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated'

type ReanimatedCarouselItemProps = PropsWithChildren<{
  slideIndex: number
  animatedScrollX: SharedValue<number>
  itemWidth: number
}>

/** A slide, which fades as it leaves its place. */
export function ReanimatedCarouselItem(props: ReanimatedCarouselItemProps) {
  const { slideIndex, animatedScrollX, itemWidth, children } = props
  const fade = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - 0.5 * Math.abs(animatedScrollX.get() / itemWidth - slideIndex)),
  }))
  return (
    <Animated.View testID="reanimated-carousel-item" style={[{ width: itemWidth }, fade]}>
      {children}
    </Animated.View>
  )
}
