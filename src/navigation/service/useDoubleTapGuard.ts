import { useEffect, useState } from 'react'
import type { ViewStyle } from 'react-native'
import { mayTapAgain } from '@/platform/pressable'
import { useIsFocused } from './useIsFocused'

/** Those who tap on purpose have seen the page first, which takes longer. */
const ARRIVAL = 300

/**
 * Returns the `pointerEvents` of the frame around a text field or a switch. The system hands touches straight to these, so
 * they would take the second of two quick taps that have opened their page. So right after a tap they take none.
 */
export function useDoubleTapGuard(): ViewStyle['pointerEvents'] {
  const isFocused = useIsFocused()
  const [hasArrived, setArrived] = useState(() => isFocused && !mayTapAgain())

  useEffect(() => {
    if (!isFocused) return undefined
    const timer = setTimeout(() => setArrived(true), mayTapAgain() ? ARRIVAL : 0)
    return () => {
      clearTimeout(timer)
      setArrived(false)
    }
  }, [isFocused])

  return hasArrived ? undefined : 'none'
}
