/*
 * Draws the white line that moves over the scan window, or rests halfway down it when the system
 * asks for reduced motion. A shared value between 0 and 1 holds the position, and the animated
 * style turns it into a distance.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'

const HEIGHT = normalizeSize(5)
const SWEEP = { duration: 1000, easing: Easing.linear }

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, alignSelf: 'center', height: HEIGHT, backgroundColor: Colours.WHITE },
})

type LineProps = {
  /** The size of the row that holds the scan window. */
  width: number
  height: number
  isSweeping: boolean
}

/** Sweeps the scan window from top to bottom and back. */
export function Line({ width, height, isSweeping }: LineProps) {
  const isStill = useReducedMotion()
  const place = useSharedValue(isStill ? 0.5 : 0)
  useEffect(() => {
    if (isStill || !isSweeping) return undefined
    // A cancelled sweep leaves the value where it stopped. Without this reset the next one would
    // swing between that point and 1, not over the full height.
    place.set(0)
    // The -1 repeats without end, and true makes every second run go backwards.
    place.set(withRepeat(withTiming(1, SWEEP), -1, true))
    return () => cancelAnimation(place)
  }, [place, isStill, isSweeping])
  // The line's own height is taken off so that it stays inside. With a row of 200 and a line of 5,
  // the value 1 moves it by 195.
  const sweep = useAnimatedStyle(() => ({
    transform: [{ translateY: place.get() * (height - HEIGHT) }],
  }))
  return <Animated.View style={[styles.line, { width: width / 1.5 }, sweep]} />
}
