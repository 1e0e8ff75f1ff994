import { useEffect } from 'react'
import { interpolateColor, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated'

/** A colour that turns into another one while there is an error. It changes without drawing anything anew. */
export function useErrorColour(hasError: boolean, resting: string, error: string) {
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withTiming(hasError ? 1 : 0, { duration: 280 }))
  }, [progress, hasError])
  return useDerivedValue(() => interpolateColor(progress.get(), [0, 1], [resting, error]))
}
