import { StackActions } from '@react-navigation/native'
import { getRootState, isPushedTwice, navigate, navigationRef, push, type Params } from './navigationService'
import type { RouteName } from './routeParams'
import { MainTabsScreens } from './routes'

type State = {
  type?: string
  index?: number
  routes: readonly { state?: State }[]
  routeNames?: readonly string[]
}

/** Whether the route can be pushed: the stack on screen registers it, or a stack around that one does. */
export function isWithinReach(route: RouteName, state: State | undefined = getRootState()): boolean {
  if (!state) return false
  if (state.type === 'stack' && state.routeNames?.includes(route)) return true
  const inner = state.routes[state.index ?? state.routes.length - 1]?.state
  return Boolean(inner && isWithinReach(route, inner))
}

/** Pushes a shop page. A stack that does not register such pages opens them in a nested browse stack. */
export function pushInBrowse<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  if (isWithinReach(route)) return push<RouteName>(route, params)
  if (isPushedTwice(route, params)) return
  const { BROWSE } = MainTabsScreens
  const page = { screen: route, params: params ?? undefined }
  // Navigating would go back to a browse stack further down, and close the screens above it.
  if (isWithinReach(BROWSE)) navigationRef.dispatch(StackActions.push(BROWSE, page))
  else navigate(BROWSE, page)
}
