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

/** The app's one navigation container, for code that stands outside of the screens. */
export const navigationRef = createNavigationContainerRef<Record<string, object | undefined>>()

type Params<R extends RouteName> = undefined extends RouteParams[R]
  ? [params?: RouteParams[R] | null]
  : [params: RouteParams[R]]

/** Goes to a screen, back to it where it is open already. Dropped while no container is there. */
export function navigate<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  // Without "pop" the library opens a second copy of a route that lies beneath the current one.
  if (navigationRef.isReady()) navigationRef.navigate<string>(route, params ?? {}, { pop: true })
}

/** Opens one more screen on top of the current one, in the same stack, also when the route is open there already. */
export function push<R extends RouteName>(route: R, ...[params]: Params<R>): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.push(route, params ?? {}))
}

/** Leaves the screen on top for the one beneath it, if there is one. */
export function goBack(): void {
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

/** Never nothing: a tab without screens gives a new empty state with each call. */
export const getCurrentStateForTab = (tab: Tab): State =>
  nestedState(getCurrentMainTabsState(), tab) ?? { routes: [] }
