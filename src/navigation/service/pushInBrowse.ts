import { StackActions } from '@react-navigation/native'
import { getRootState, isPushedTwice, navigate, navigationRef, push, type Params } from './navigationService'
import type { RouteName } from './routeParams'
import { AccountStackScreens, MainTabsScreens } from './routes'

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

/** The browse stack's names in the stacks that contain one. */
const nested = [MainTabsScreens.BROWSE, AccountStackScreens.BROWSE]

/**
 * Pushes a shop page. A stack that does not register such pages opens them in a nested browse stack, and a page outside
 * such stacks opens them in the shop's tab.
 */
export function pushInBrowse<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  if (isWithinReach(route)) return push<RouteName>(route, params)
  if (isPushedTwice(route, params)) return
  const page = { screen: route, params: params ?? undefined }
  const stack = nested.find((name) => isWithinReach(name))
  // Navigating would go back to a browse stack further down, and close the screens above it.
  if (stack) navigationRef.dispatch(StackActions.push(stack, page))
  // Without "initial", a tab that was not open yet would have no front page to go back to.
  else navigate(MainTabsScreens.BROWSE, { ...page, initial: false })
}
