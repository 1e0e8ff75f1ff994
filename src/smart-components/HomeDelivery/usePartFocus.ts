import { useEffect, useRef } from 'react'
import type { View } from 'react-native'
import { moveFocus } from '@/platform/moveFocus'

/**
 * For a screen whose parts take each other's place, and with it that of the button that was pressed. The view that gets
 * the reference is where keys and screen readers go on; the first part is left to the navigation.
 */
export function usePartFocus(part: string, isCovered: boolean) {
  const start = useRef<View>(null)
  const latest = useRef(part)
  useEffect(() => {
    if (isCovered || latest.current === part) return
    latest.current = part
    if (start.current) moveFocus(start.current)
  }, [part, isCovered])
  return start
}
