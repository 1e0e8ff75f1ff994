import { useEffect, useState } from 'react'
import type { ViewStyle } from 'react-native'
import { wasPress } from '@/platform/lastTouch'
import { ARRIVAL, CAN_SWIPE_BACK } from '@/platform/screenTransition'
import { useIsFocused } from './useIsFocused'

/**
 * Returns the `pointerEvents` of a page or of its header. On phones they take no touches while the page comes in after a
 * press, or the second of two quick presses would press whatever has just opened. This goes by time, not by the end of
 * the transition, which comes at once for those who have turned animations off. Keyboards and screen readers need not
 * wait, and a page that a swipe has uncovered can be scrolled at once.
 */
export function usePagePresses(): ViewStyle['pointerEvents'] {
  const isFocused = useIsFocused()
  const [hasArrived, setArrived] = useState(false)

  useEffect(() => {
    if (!ARRIVAL || !isFocused) return undefined
    let timer: ReturnType<typeof setTimeout> | undefined
    if (wasPress()) timer = setTimeout(() => setArrived(true), ARRIVAL)
    else setArrived(true)
    return () => {
      clearTimeout(timer)
      setArrived(false)
    }
  }, [isFocused])

  const isGuarded = isFocused || !CAN_SWIPE_BACK
  return ARRIVAL && isGuarded && !hasArrived ? 'box-only' : undefined
}
