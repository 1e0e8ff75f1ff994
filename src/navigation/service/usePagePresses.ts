import { useEffect, useState } from 'react'
import type { ViewStyle } from 'react-native'
import { ARRIVAL } from '@/platform/screenTransition'
import { useIsFocused } from './useIsFocused'

/**
 * Returns the `pointerEvents` of a page or of its header. On Android they take no presses while the page comes in, or
 * the second of two quick presses would press whatever has just opened. This goes by time, not by the end of the
 * transition, which comes at once for those who have turned animations off. Keyboards and screen readers need not wait.
 */
export function usePagePresses(): ViewStyle['pointerEvents'] {
  const isFocused = useIsFocused()
  const [hasArrived, setArrived] = useState(false)

  useEffect(() => {
    if (!ARRIVAL || !isFocused) return undefined
    const timer = setTimeout(() => setArrived(true), ARRIVAL)
    return () => {
      clearTimeout(timer)
      setArrived(false)
    }
  }, [isFocused])

  return ARRIVAL && !hasArrived ? 'box-only' : undefined
}
