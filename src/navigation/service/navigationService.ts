import {
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import type { RouteName, RouteParams } from './routeParams'
import { MainStackScreens, type MainTabsScreens } from './routes'

type State = NavigationState | PartialState<NavigationState>
type Tab = (typeof MainTabsScreens)[keyof typeof MainTabsScreens]

/** The app's one navigation container, for code outside the screens. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>()

/** The arguments after a route's name: its parameters, which are optional when the route needs none. */
export type Params<R extends RouteName> = undefined extends RouteParams[R]
  ? [params?: RouteParams[R] | null]
  : [params: RouteParams[R]]

/** Milliseconds in which a second press counts as part of the first. */
const DOUBLE_PRESS = 500

let lastOpened: { container: unknown; what: string } | undefined
let forgetting: ReturnType<typeof setTimeout> | undefined

const STEP = 100

/**
 * Forgets in short steps what was opened. A device that is busy with the new page delivers the second press late, and
 * the press itself may wait a moment before it acts. Meanwhile only one step can pass, however long the device is busy.
 */
function forgetLater(left = DOUBLE_PRESS): void {
  clearTimeout(forgetting)
  forgetting = setTimeout(() => {
    if (left > STEP) forgetLater(left - STEP)
    else lastOpened = undefined
  }, STEP)
}

/** Whether the same thing was opened just before, so that two quick presses open one page. */
export function isOpenedTwice(what: string): boolean {
  if (!navigationRef.isReady()) return false
  // The root state's key would not do here: a link to a screen above the tabs gives it a new one.
  const container = navigationRef.current
  const isSame = lastOpened?.container === container && lastOpened.what === what
  lastOpened = { container, what }
  forgetLater()
  return isSame
}

/** Lets the latest link through again at once. Call it if that link was ignored: a repeat is then no double press. */
export function forgetLastOpened(): void {
  lastOpened = undefined
}

/** Goes to a screen, or back to it if it is already open. The call is ignored until the container is ready. */
export function navigate<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  // Without "pop", the library opens a second copy of a route that is beneath the current one.
  if (navigationRef.isReady()) navigationRef.navigate<string>(route, params ?? {}, { pop: true })
}

/** Whether the same screen was pushed with the same parameters just before. */
export const isPushedTwice = (route: RouteName, params: unknown): boolean =>
  isOpenedTwice(JSON.stringify([route, params]))

/**
 * Opens one more screen on top of the current one, in the same stack, also when the route is open there already. The
 * second of two quick presses opens nothing.
 */
export function push<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  if (!navigationRef.isReady() || isPushedTwice(route, params)) return
  navigationRef.dispatch(StackActions.push(route, params ?? {}))
}

/** Leaves the screen on top for the one beneath it, if there is one. */
export function goBack(): void {
  lastOpened = undefined
  if (navigationRef.canGoBack()) navigationRef.goBack()
}

export const getCurrentRouteName = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined

export const getCurrentState = (): State | undefined => navigationRef.current?.getState()

export const getRootState = (): NavigationState | undefined => navigationRef.current?.getRootState()

const nestedState = (state: State | undefined, name: string): State | undefined =>
  state?.routes.find((route) => route.name === name)?.state

export const getCurrentMainTabsState = (): State | undefined =>
  nestedState(getRootState(), MainStackScreens.MAIN_TABS)

export function getSelectedMainTab(): string | undefined {
  const tabs = getCurrentMainTabsState()
  if (tabs?.index === undefined) return undefined
  return tabs.routes[tabs.index]?.name || tabs.routeNames?.[tabs.index]
}

/** Never returns undefined: a tab without screens gives a new empty state on each call. */
export const getCurrentStateForTab = (tab: Tab): State =>
  nestedState(getCurrentMainTabsState(), tab) ?? { routes: [] }
