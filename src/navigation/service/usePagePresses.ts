import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { use, useEffect, useState, useSyncExternalStore } from 'react'
import type { ViewStyle } from 'react-native'
import { ARRIVAL } from '@/platform/screenTransition'

/**
 * Returns the `pointerEvents` of a page or of its header. On Android they take no presses while the page comes in, or
 * the second of two quick presses would press whatever has just opened. This goes by time, not by the end of the
 * transition, which comes at once for those who have turned animations off. Keyboards and screen readers need not wait.
 */
export function usePagePresses(): ViewStyle['pointerEvents'] {
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)
  const duration = navigation && ARRIVAL[navigation.getState().type]
  const listen = (onChange: () => void) => navigation?.addListener('state', onChange) ?? (() => undefined)
  // Each navigator guards only its own pages. Otherwise those of a tab would wait as if they had slid in with it.
  const isOnTop = useSyncExternalStore(listen, () => {
    const { routes = [], index = 0 } = navigation?.getState() ?? {}
    return routes[index]?.key === route?.key
  })
  const [hasArrived, setArrived] = useState(false)

  useEffect(() => {
    if (!duration || !isOnTop) return undefined
    const timer = setTimeout(() => setArrived(true), duration)
    return () => {
      clearTimeout(timer)
      setArrived(false)
    }
  }, [duration, isOnTop])

  return duration && !hasArrived ? 'box-only' : undefined
}
