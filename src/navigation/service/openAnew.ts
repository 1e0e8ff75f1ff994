import { CommonActions } from '@react-navigation/native'
import { getRootState, navigationRef } from './navigationService'
import type { RouteParams } from './routeParams'
import type { MainStackScreens } from './routes'

type RootRoute = (typeof MainStackScreens)[keyof typeof MainStackScreens]

function replaceAll(name: RootRoute, ...opened: { name: RootRoute; params?: object }[]): void {
  const state = getRootState()
  if (!state) return
  const routes = [...state.routes.filter((route) => route.name !== name), ...opened]
  navigationRef.dispatch({
    ...CommonActions.reset({ ...state, index: routes.length - 1, routes } as typeof state),
    target: state.key,
  })
}

/** Whether a route is open, even beneath other screens. */
export const isRouteOpen = (name: RootRoute): boolean =>
  Boolean(getRootState()?.routes.some((route) => route.name === name))

/** Opens a route on top of everything, and closes every instance of it that is already open. */
export const openAnew = <R extends RootRoute>(name: R, params: RouteParams[R]): void =>
  replaceAll(name, { name, params })

/** Closes every open instance of a route, even beneath other screens. */
export const closeRoute = (name: RootRoute): void => replaceAll(name)
