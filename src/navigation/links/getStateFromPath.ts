import { MainTabsScreens } from '../service/routes'
import { getStateForMyAccountRoute, isAccountPage } from './accountLinks'
import { emits, reportPayment } from './actionLinks'
import { getStateForBrowseRoute, isBrowsePage } from './browseLinks'
import { getStateForHomeRoute, isHomePage } from './homeLinks'
import { getStateForLeaflineRoute } from './leaflineLinks'
import { inTab, type LinkState } from './linkState'
import { PathInfo } from './PathInfo'
import { isContentPage, redirectIfRequired } from './redirects'
import { getStateForOnboardingRoute, getStateForRootRoute, isRootPage } from './rootLinks'

type Rule = [
  base: RegExp,
  build: (link: PathInfo) => LinkState | undefined,
  /** Says whether this address of the site has a page or an action. Without this function, every one has. */
  hasPage?: (link: PathInfo) => boolean,
]

const isAlone = (link: PathInfo) => link.getPathSegments().length === 1

const actions: Rule[] = [
  [/^login$/, emits('initLogin'), isAlone],
  [/^register$/, emits('register'), isAlone],
  [/^logout$/, emits('logout'), isAlone],
  // Without a status, or below this address, it is a page to which a bank returns, and must not end the payment.
  [/^payments$/, reportPayment, (link) => isAlone(link) && link.getParameter('status') !== undefined],
]

/** The rules are matched against the first segment of the path. The first match wins. */
const builders: Rule[] = [
  ...actions,
  [/^(shop|search|guided|suggestions|christmas)$/, getStateForBrowseRoute, isBrowsePage],
  [/^(my-)?account$/, getStateForMyAccountRoute, isAccountPage],
  [/^(cqa|help-center|info|preview|promotions|stores)$/, getStateForRootRoute, isRootPage],
  [/^onboarding$/, getStateForOnboardingRoute, isAlone],
  [/^the-leafline$/, getStateForLeaflineRoute],
  // The web shop's basket page has had several names.
  [/basket/i, () => inTab(MainTabsScreens.BASKET, []), isAlone],
  // The app has no Discover tab.
  [/^discover$/, () => undefined, () => false],
  [/^/, getStateForHomeRoute, isHomePage],
]

/** Whether the link does something instead of opening a screen. */
export const isAction = (path: string): boolean =>
  actions.some(([base]) => base.test(new PathInfo(path).getBase()))

/** Matches "." and "..", even when encoded: a page's path must not escape the service that its content comes from. */
const dotSegment = /(^|[\\/]|%2f|%5c)(\.|%2e){1,2}($|[\\/]|%2f|%5c)/i

const ruleFor = (link: PathInfo) => builders.find(([base]) => base.test(link.getBase()))

/** Whether the app has a screen or action for a path of the site. As an app link, any other path only switches to a tab. */
export function isKnown(path: string): boolean {
  const link = new PathInfo(path)
  const [, , hasPage = () => true] = ruleFor(link) ?? []
  return !dotSegment.test(link.getPath()) && (isContentPage(link) || hasPage(link))
}

/**
 * Returns the screens that an app link (path and query) opens, or undefined if it opens none. Some links perform an
 * action, so call this only once for each link.
 */
export function getStateFromPath(path: string): LinkState | undefined {
  const asked = new PathInfo(path)
  if (dotSegment.test(asked.getPath())) return undefined
  const link = redirectIfRequired(asked)
  return ruleFor(link)?.[1](link)
}
