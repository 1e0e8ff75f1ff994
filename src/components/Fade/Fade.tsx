/*
 * Animates the opacity of a wrapper that stays mounted, while its children come and go. The
 * opacity starts at 0, so content that is visible from the start fades in too. Hiding also starts
 * a timer, which unmounts the children when the animation has had time to end.
 */
import { useEffect, useState, type PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated'

type FadeProps = PropsWithChildren<{
  visible: boolean
  /** All times in milliseconds. */
  leadingDuration?: number
  trailingDuration?: number
  /** The delay before each fade. */
  delay?: number
  style?: StyleProp<ViewStyle>
}>

/** Fades its content in and out, and removes the content once it has faded out. */
export function Fade({
  visible,
  leadingDuration = 300,
  trailingDuration = 300,
  delay = 0,
  style,
  children,
}: FadeProps) {
  const opacity = useSharedValue(0)
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }))
  const [isGone, setGone] = useState(!visible)

  useEffect(() => {
    const duration = visible ? leadingDuration : trailingDuration
    opacity.set(withDelay(delay, withTiming(visible ? 1 : 0, { duration })))
    if (visible) return setGone(false)
    // With a delay of 100 and a trailing duration of 300, the children go after 400 ms. Without
    // the cleanup, a timer left from an earlier hide could mark shown content as gone, and the
    // next hide would drop it without a fade.
    const end = setTimeout(() => setGone(true), delay + duration)
    return () => clearTimeout(end)
  }, [opacity, visible, leadingDuration, trailingDuration, delay])

  return (
    <Animated.View testID="fade" style={[fade, style]}>
      {(visible || !isGone) && children}
    </Animated.View>
  )
}
