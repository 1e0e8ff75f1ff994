/*
 * Turns account links into screens, either for the Account tab or for the account stack inside the
 * Home tab. For the tab, the prefix is stripped, the first matching rule supplies the screens, and
 * these go above the open ones and the account's front screen. Shop and content paths are handed
 * to the browse rules, and Leafline paths leave the account altogether.
 */
import { removeSubstring } from '@/utils/text'
import { AccountStackScreens, MainTabsScreens } from '../service/routes'
import { getBrowseRouteState } from './browseLinks'
import { getStateForLeaflineRoute } from './leaflineLinks'
import {
  applyRules,
  hasPage,
  inTab,
  openInTab,
  screen,
  stack,
  type LinkRoute,
  type LinkState,
  type Rules,
} from './linkState'
import { PathInfo } from './PathInfo'

/**
 * "orders/7" gives the screen of order 7. For "orders" alone the segment is an empty string, so no
 * screen is added and the list stays in front.
 */
function order(link: PathInfo): LinkRoute[] {
  const orderId = link.getPathSegmentAtIndex(1)
  return orderId ? [screen(AccountStackScreens.ORDER, { orderId })] : []
}

function subscription(link: PathInfo): LinkRoute[] {
  const subscriptionId = link.getPathSegmentAtIndex(1)
  return subscriptionId ? [screen(AccountStackScreens.SUBSCRIPTION, { subscriptionId })] : []
}

/**
 * A page that matches no rule adds no screen. The club's pattern is anchored at its end, so
 * "ocl/x" leads just to the front screen.
 */
const accountRules: Rules = [
  [
    /^(info|wellness-hubs|suggestions|search|shop).*/,
    (link) => [stack(AccountStackScreens.BROWSE, getBrowseRouteState(link))],
  ],
  [/^messages/, () => [screen(AccountStackScreens.MESSAGES)]],
  [/^settings/, () => [screen(AccountStackScreens.SETTINGS)]],
  [/^region/, () => [screen(AccountStackScreens.REGION)]],
  [/^offers/, () => [screen(AccountStackScreens.OFFERS)]],
  [/^orders(\/[^/]+)?/, (link) => [screen(AccountStackScreens.ORDERS), ...order(link)]],
  [/^subscriptions(\/[^/]+)?/, (link) => [screen(AccountStackScreens.SUBSCRIPTIONS), ...subscription(link)]],
  [/^addresses/, () => [screen(AccountStackScreens.ADDRESSES)]],
  [/^my-details\/view/, () => [screen(AccountStackScreens.DETAILS)]],
  [/^delete/, () => [screen(AccountStackScreens.DELETE)]],
  [/^(orchard-club|ocl)$/, () => [screen(AccountStackScreens.OCL)]],
  [/^(my-details\/)?saved-payments$/, () => [screen(AccountStackScreens.SAVED_CARDS)]],
  [/^favourites/, () => [screen(AccountStackScreens.FAVOURITES)]],
]

/**
 * "my-account/orders/7" becomes "orders/7" and "account" becomes an empty path, while "accounts"
 * stays whole, because a slash or the end must follow the prefix. The query is kept.
 */
const withoutTab = (link: PathInfo) => link.redirectPathTo(link.getPath().replace(/^(my-)?account(\/|$)/, ''))

/**
 * An empty page counts too, since it stands for the account's front screen.
 */
export function isAccountPage(link: PathInfo): boolean {
  const page = withoutTab(link)
  return !page.getPath() || page.getPath().startsWith('leafline') || hasPage(accountRules, page)
}

export function getStateForMyAccountRoute(link: PathInfo): LinkState {
  const page = withoutTab(link)
  // The empty link drops the rest of the path, so "my-account/leafline/x" opens the Leafline's
  // front page.
  if (page.getPath().startsWith('leafline')) return getStateForLeaflineRoute(new PathInfo(''))
  const open = openInTab(MainTabsScreens.ACCOUNT)
  // The front screen is added only if it is not open yet; otherwise it would appear twice in the
  // stack.
  const hasFront = open.some(({ name }) => name === AccountStackScreens.ACCOUNT)
  return inTab(MainTabsScreens.ACCOUNT, [
    ...open,
    ...(hasFront ? [] : [screen(AccountStackScreens.ACCOUNT)]),
    ...applyRules(accountRules, page),
  ])
}

/**
 * These rules are for the account stack inside the Home tab, where an order or subscription opens without its list
 * beneath.
 */
const nestedRules: Rules = [
  [/^orders\/./, order],
  [/^orders/, () => [screen(AccountStackScreens.ORDERS)]],
  [/^subscriptions\/./, subscription],
  [/^subscriptions/, () => [screen(AccountStackScreens.SUBSCRIPTIONS)]],
  [/^(orchard-club|ocl)/, () => [screen(AccountStackScreens.OCL)]],
]

/**
 * "account/orders/7" gives the order alone. The rule for a single order must precede the one for
 * the list, whose pattern matches that path as well.
 */
export const getAccountPathState = (link: PathInfo): LinkRoute[] =>
  applyRules(nestedRules, link.redirectPathTo(removeSubstring(link.getPath(), 'account/')))
