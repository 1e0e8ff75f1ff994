import { useEffect } from 'react'
import { interpolateColor, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated'

/** Returns an animated colour that changes while there is an error, without a re-render. */
export function useErrorColour(hasError: boolean, resting: string, error: string) {
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withTiming(hasError ? 1 : 0, { duration: 280 }))
  }, [progress, hasError])
  return useDerivedValue(() => interpolateColor(progress.get(), [0, 1], [resting, error]))
}
