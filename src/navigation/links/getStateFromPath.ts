import { MainTabsScreens } from '../service/routes'
import { getStateForMyAccountRoute, isAccountPage } from './accountLinks'
import { emits, reportPayment } from './actionLinks'
import { getStateForBrowseRoute } from './browseLinks'
import { getStateForHomeRoute, isHomePage } from './homeLinks'
import { getStateForLeaflineRoute } from './leaflineLinks'
import { inTab, type LinkState } from './linkState'
import { PathInfo } from './PathInfo'
import { redirectIfRequired } from './redirects'
import { getStateForOnboardingRoute, getStateForRootRoute, isRootPage } from './rootLinks'

type Rule = [
  base: RegExp,
  build: (link: PathInfo) => LinkState | undefined,
  /** Whether there is a page, or something to do, for the whole path. Without it, for each. */
  hasPage?: (link: PathInfo) => boolean,
]

const actions: Rule[] = [
  [/^login$/, emits('initLogin')],
  [/^register$/, emits('register')],
  [/^logout$/, emits('logout')],
  [/^payments$/, reportPayment],
]

/** By the first part of the path. The first that fits counts. */
const builders: Rule[] = [
  ...actions,
  [/^(shop|search|guided|suggestions|christmas)$/, getStateForBrowseRoute],
  [/^(my-)?account$/, getStateForMyAccountRoute, isAccountPage],
  [/^(cqa|help-center|info|preview|promotions|stores)$/, getStateForRootRoute, isRootPage],
  [/^onboarding$/, getStateForOnboardingRoute],
  [/^the-leafline$/, getStateForLeaflineRoute],
  // The web shop's page has had several names.
  [/basket/i, () => inTab(MainTabsScreens.BASKET, [])],
  // There is no such tab.
  [/^discover$/, () => undefined, () => false],
  [/^/, getStateForHomeRoute, isHomePage],
]

/** Whether the link does something instead of opening a screen. */
export const isAction = (path: string): boolean =>
  actions.some(([base]) => base.test(new PathInfo(path).getBase()))

/** "." and "..", also encoded: a page's path must not lead out of where its content is fetched. */
const dotSegment = /(^|[\\/]|%2f|%5c)(\.|%2e){1,2}($|[\\/]|%2f|%5c)/i

const ruleFor = (link: PathInfo) => builders.find(([base]) => base.test(link.getBase()))

/** Whether the app itself has what a path of the site names. Others only bring a tab to the front. */
export function isKnown(path: string): boolean {
  const link = redirectIfRequired(new PathInfo(path))
  const [, , hasPage = () => true] = ruleFor(link) ?? []
  return !dotSegment.test(link.getPath()) && hasPage(link)
}

/**
 * Which screens a link of the app opens, given as its path and query; nothing when it opens none. Some links act, so
 * call it once for each.
 */
export function getStateFromPath(path: string): LinkState | undefined {
  const asked = new PathInfo(path)
  if (dotSegment.test(asked.getPath())) return undefined
  const link = redirectIfRequired(asked)
  return ruleFor(link)?.[1](link)
}
