import type { NavigationState, PartialState } from '@react-navigation/native'
import { getCurrentStateForTab, getRootState } from '../service/navigationService'
import type { RouteName, RouteParams } from '../service/routeParams'
import { MainStackScreens, type MainTabsScreens } from '../service/routes'
import type { PathInfo } from './PathInfo'

export type LinkState = PartialState<NavigationState>
export type LinkRoute = LinkState['routes'][number]
type Tab = (typeof MainTabsScreens)[keyof typeof MainTabsScreens]

/**
 * Maps path patterns to the screens that they open. The first match wins. A pattern only has to match the beginning of an
 * app link, but the whole path of an address of the site: below a page of ours the site may have others.
 */
export type Rules = (readonly [path: RegExp, routes: (link: PathInfo) => LinkRoute[]])[]

const ruleFor = (rules: Rules, link: PathInfo) => rules.find(([path]) => path.test(link.getPath()))

/** Whether the app has the page of this address of the site. */
export function hasPage(rules: Rules, link: PathInfo): boolean {
  const [path] = ruleFor(rules, link) ?? []
  return path?.exec(link.getPath())?.[0] === link.getPath()
}

export const applyRules = (rules: Rules, link: PathInfo): LinkRoute[] => ruleFor(rules, link)?.[1](link) ?? []

type Params<R extends RouteName> = undefined extends RouteParams[R]
  ? [params?: RouteParams[R]]
  : [params: RouteParams[R]]

export const screen = <R extends RouteName>(name: R, ...[params]: Params<R>): LinkRoute => ({ name, params })

/** Builds a stack with these screens open. Without any, the stack shows its initial screen. */
export const stack = (name: RouteName, routes: LinkRoute[]): LinkRoute =>
  routes.length ? { name, state: { routes } } : { name }

export const inTab = (tab: Tab, routes: LinkRoute[]): LinkState => ({
  routes: [stack(MainStackScreens.MAIN_TABS, [stack(tab, routes)])],
})

/** Returns the screens that are open in a tab. They keep their keys, so a new state does not remount them. */
export const openInTab = (tab: Tab): LinkRoute[] => getCurrentStateForTab(tab).routes as LinkRoute[]

/** Adds screens on top of those open in a tab, or on top of `first` if none is open yet. */
export function addToTab(tab: Tab, first: RouteName, routes: LinkRoute[]): LinkState {
  const open = openInTab(tab)
  return inTab(tab, [...(open.length ? open : [{ name: first }]), ...routes])
}

/** Adds screens on top of all open ones. At launch nothing is open, so they go on top of the given initial screens. */
export function addOnTop(
  routes: LinkRoute[],
  atStart: LinkRoute[] = [{ name: MainStackScreens.MAIN_TABS }],
): LinkState {
  const open = getRootState()?.routes as LinkRoute[] | undefined
  return { routes: [...(open ?? atStart), ...routes] }
}
