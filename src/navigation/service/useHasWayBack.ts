import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { use, useSyncExternalStore } from 'react'

/** Whether the component's screen shows a back button. Every screen does, except the first of a tab's own stack. */
export function useHasWayBack(): boolean {
  const navigation = use(NavigationContext)
  const route = use(NavigationRouteContext)
  const listen = (onChange: () => void) => navigation?.addListener('state', onChange) ?? (() => undefined)
  return useSyncExternalStore(listen, () => {
    const isFirst = navigation?.getState().routes[0]?.key === route?.key
    return !isFirst || navigation?.getParent()?.getState().type !== 'tab'
  })
}
