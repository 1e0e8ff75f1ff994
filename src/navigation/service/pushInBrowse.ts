import { getRootState, navigate, push, type Params } from './navigationService'
import type { RouteName } from './routeParams'
import { MainTabsScreens } from './routes'

type State = { index?: number; routes: readonly { state?: State }[]; routeNames?: readonly string[] }

/** Whether the stack on screen has it or one around that, as of a quiz. */
export function isWithinReach(route: RouteName, state: State | undefined = getRootState()): boolean {
  if (!state) return false
  const inner = state.routes[state.index ?? state.routes.length - 1]?.state
  return Boolean(state.routeNames?.includes(route)) || Boolean(inner && isWithinReach(route, inner))
}

/** Opens one more page of the shop. A stack that has no such pages holds a browse stack for them. */
export function pushInBrowse<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  if (isWithinReach(route)) return push<RouteName>(route, params)
  navigate(MainTabsScreens.BROWSE, { screen: route, params: params ?? undefined })
}
