import { CommonActions } from '@react-navigation/native'
import { getRootState, navigationRef } from './navigationService'
import type { RouteParams } from './routeParams'
import type { MainStackScreens } from './routes'

type RootRoute = (typeof MainStackScreens)[keyof typeof MainStackScreens]

type Route = { name: string; params?: object }

function setRoutes(change: (open: Route[]) => Route[]): void {
  const state = getRootState()
  if (!state) return
  const routes = change([...state.routes])
  navigationRef.dispatch({
    ...CommonActions.reset({ ...state, index: routes.length - 1, routes } as typeof state),
    target: state.key,
  })
}

const without = (name: RootRoute, open: Route[]) => open.filter((route) => route.name !== name)

/** Whether a route is open, even beneath other screens. */
export const isRouteOpen = (name: RootRoute): boolean =>
  Boolean(getRootState()?.routes.some((route) => route.name === name))

/** Opens a route on top of everything, and closes every instance of it that is already open. */
export const openAnew = <R extends RootRoute>(name: R, params: RouteParams[R]): void =>
  setRoutes((open) => [...without(name, open), { name, params }])

/** Opens a route in place of everything that is open. */
export const openAlone = (name: RootRoute): void => setRoutes(() => [{ name }])

/** Closes every open instance of a route, even beneath other screens. */
export const closeRoute = (name: RootRoute): void => setRoutes((open) => without(name, open))
