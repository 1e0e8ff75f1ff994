import { useEffect, useRef } from 'react'
import type { ViewInstance } from 'react-native'
import { moveFocus } from '@/platform/moveFocus'

/**
 * Moves the focus when one part of a screen replaces another, as the pressed button disappears with it. The view that
 * gets the ref receives the keyboard and screen reader focus. Navigation focuses the first part.
 */
export function usePartFocus(part: string, isCovered: boolean) {
  const start = useRef<ViewInstance>(null)
  const latest = useRef(part)
  useEffect(() => {
    if (isCovered || latest.current === part) return
    latest.current = part
    if (start.current) moveFocus(start.current)
  }, [part, isCovered])
  return start
}
