import { useEffect, useEffectEvent, useRef, type RefObject } from 'react'
import type { View } from 'react-native'
import { useWindowSize } from '@/platform/size'

const INTERVAL = 200

/** Tells when a view comes wholly into sight, and when it no longer is. Sideways its right edge is enough. */
export function useInViewport(view: RefObject<View | null>, onChange: (isVisible: boolean) => void): void {
  const { width, height } = useWindowSize()
  const place = useRef({ top: 0, bottom: 0, right: 0 })
  const reported = useRef<boolean>(undefined)

  const check = useEffectEvent(() => {
    // The answer comes later and counts from the next time on.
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
