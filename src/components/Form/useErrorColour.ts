import { useEffect } from 'react'
import { interpolateColor, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated'
import { Colours } from '@/theme/colours'

/** A colour that turns into the error colour and back. It changes without drawing anything anew. */
export function useErrorColour(hasError: boolean, resting: string) {
  const progress = useSharedValue(0)
  useEffect(() => {
    progress.set(withTiming(hasError ? 1 : 0, { duration: 280 }))
  }, [progress, hasError])
  return useDerivedValue(() => interpolateColor(progress.get(), [0, 1], [resting, Colours.ERROR]))
}
