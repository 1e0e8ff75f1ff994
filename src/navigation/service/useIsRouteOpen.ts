import { useSyncExternalStore } from 'react'
import { navigationRef } from './navigationService'
import { isRouteOpen } from './openAnew'

const subscribe = (onChange: () => void) => navigationRef.addListener('state', onChange)

/** Like `isRouteOpen`, for a component that follows it. The component may be above the navigators. */
export const useIsRouteOpen = (name: Parameters<typeof isRouteOpen>[0]): boolean =>
  useSyncExternalStore(subscribe, () => isRouteOpen(name))
