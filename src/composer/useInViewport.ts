import { useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import type { ViewInstance } from 'react-native'
import { useWindowSize } from '@/platform/size'

const INTERVAL = 200

/**
 * Calls back when a view becomes fully visible, and when it no longer is. Horizontally, only its right edge has to be
 * visible.
 */
export function useInViewport(
  view: RefObject<ViewInstance | null>,
  onChange: (isVisible: boolean) => void,
): void {
  const { width, height } = useWindowSize()
  const place = useRef({ top: 0, bottom: 0, right: 0 })
  const reported = useRef<boolean>(undefined)

  const check = useEffectEvent(() => {
    // Measuring is asynchronous, so the result is used by the next check.
    view.current?.measure((_x, _y, viewWidth, viewHeight, left, top) => {
      place.current = { top, bottom: top + viewHeight, right: left + viewWidth }
    })
    const { top, bottom, right } = place.current
    const isVisible = bottom !== 0 && top >= 0 && bottom <= height && right > 0 && right <= width
    if (isVisible === reported.current) return
    reported.current = isVisible
    onChange(isVisible)
  })
  useEffect(() => {
    const timer = setInterval(() => check(), INTERVAL)
    return () => clearInterval(timer)
  }, [])
}
