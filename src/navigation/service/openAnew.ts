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

/** Opens a route above everything, in place of all that is open of it, wherever that lies. */
export const openAnew = <R extends RootRoute>(name: R, params: RouteParams[R]): void =>
  replaceAll(name, { name, params })

/** Closes all that is open of a route, also beneath other screens. */
export const closeRoute = (name: RootRoute): void => replaceAll(name)
