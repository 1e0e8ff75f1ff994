import type { NavigationState, PartialState } from '@react-navigation/native'
import { getCurrentStateForTab, getRootState } from '../service/navigationService'
import type { RouteName, RouteParams } from '../service/routeParams'
import { MainStackScreens, type MainTabsScreens } from '../service/routes'
import type { PathInfo } from './PathInfo'

export type LinkState = PartialState<NavigationState>
export type LinkRoute = LinkState['routes'][number]
type Tab = (typeof MainTabsScreens)[keyof typeof MainTabsScreens]

/** What opens for which paths. The first that fits counts. */
export type Rules = (readonly [path: RegExp, routes: (link: PathInfo) => LinkRoute[]])[]

export const hasRule = (rules: Rules, link: PathInfo): boolean =>
  rules.some(([path]) => path.test(link.getPath()))

export const applyRules = (rules: Rules, link: PathInfo): LinkRoute[] =>
  rules.find(([path]) => path.test(link.getPath()))?.[1](link) ?? []

type Params<R extends RouteName> = undefined extends RouteParams[R]
  ? [params?: RouteParams[R]]
  : [params: RouteParams[R]]

export const screen = <R extends RouteName>(name: R, ...[params]: Params<R>): LinkRoute => ({ name, params })

/** A stack with these screens open. Without any it shows its own first one. */
export const stack = (name: RouteName, routes: LinkRoute[]): LinkRoute =>
  routes.length ? { name, state: { routes } } : { name }

export const inTab = (tab: Tab, routes: LinkRoute[]): LinkState => ({
  routes: [stack(MainStackScreens.MAIN_TABS, [stack(tab, routes)])],
})

/** The screens open in a tab. With their keys they stay as they are when a state is made of them. */
export const openInTab = (tab: Tab): LinkRoute[] => getCurrentStateForTab(tab).routes as LinkRoute[]

/** Adds screens to those of a tab, or to its first where none is open yet. */
export function addToTab(tab: Tab, first: RouteName, routes: LinkRoute[]): LinkState {
  const open = openInTab(tab)
  return inTab(tab, [...(open.length ? open : [{ name: first }]), ...routes])
}

/** Adds screens to all that is open; when the app starts, to what is named for that. */
export function addOnTop(
  routes: LinkRoute[],
  atStart: LinkRoute[] = [{ name: MainStackScreens.MAIN_TABS }],
): LinkState {
  const open = getRootState()?.routes as LinkRoute[] | undefined
  return { routes: [...(open ?? atStart), ...routes] }
}
