/*
 * Turns links to the shop, the search, the quizzes and content pages into screens of a browse
 * stack. `browseRules` looks at the whole path and passes anything beneath "shop/" on to
 * `shopRules` with that prefix removed and the query kept. In both tables the first matching rule
 * wins, so narrow patterns stand before wide ones. The screens can be put into whichever stack the
 * caller has; `getStateForBrowseRoute` puts them into the Browse tab.
 */
import { removeSubstring } from '@/utils/text'
import type { RouteParams } from '../service/routeParams'
import { BrowseStackScreens, GuidedSellingStackScreens, MainTabsScreens } from '../service/routes'
import {
  addToTab,
  applyRules,
  hasPage,
  screen,
  stack,
  type LinkRoute,
  type LinkState,
  type Rules,
} from './linkState'
import { parseFacetsFromPathInfo, parseSortOptionFromPathInfo } from './listingOptions'
import { PathInfo } from './PathInfo'

/**
 * For example, "brands/" and a link to "brands/abc" give "abc".
 */
const after = (part: string, link: PathInfo) => removeSubstring(link.getPath(), part)

/**
 * Every kind of listing reads its filters and order from the link's query; `of` says which
 * products it lists.
 */
const listing = (link: PathInfo, of: RouteParams['Browse:Listing']) => [
  screen(BrowseStackScreens.LISTING, {
    ...of,
    filters: parseFacetsFromPathInfo(link),
    sort: parseSortOptionFromPathInfo(link),
  }),
]

const searchResults = (link: PathInfo) => listing(link, { query: link.getParameter('query') })
const landingPage = (path: string) => [screen(BrowseStackScreens.LANDING, { path })]
const spinToReveal = () => [screen(BrowseStackScreens.SPIN_THE_WHEEL)]

/**
 * The id is the run of digits at the path's end: "product/c-12" splits into "", "", "12" and so on
 * up to the last piece, "12". A path that ends in another character gives an empty piece, and then
 * the product is left undefined.
 */
function product(link: PathInfo): LinkRoute[] {
  const id = link.getPath().split(/\D/).at(-1)
  const { analytics } = link.getQuery()
  // A query such as "analytics[listId]=a" arrives as a group and replaces the default as a whole.
  // Its `listIndex` is text or absent, so "3" becomes 3 and a missing one becomes 0.
  const from = typeof analytics === 'object' ? analytics : { listId: 'deeplink', listName: 'Deeplink' }
  return [
    screen(BrowseStackScreens.DETAIL, {
      productData: { id: link.getParameter('skuid'), product: id ? { id } : undefined },
      analytics: { ...from, listIndex: Number(from.listIndex) || 0 },
    }),
  ]
}

/**
 * "product-group" must come before "product", whose pattern matches it too. "food-drink" is
 * anchored, so "food-drink/drinks" falls through to the last rule, which takes any remaining path
 * as a category.
 */
const shopRules: Rules = [
  [/^promotion-page/, () => [screen(BrowseStackScreens.PROMOTIONS)]],
  [/^food-drink$/, () => landingPage('shop/food-drink')],
  [/^info\/spin-to-reveal/, spinToReveal],
  [/^(info|wellness-hubs).*/, (link) => landingPage(link.getPath())],
  [/^product-group.*/, (link) => listing(link, { productGroupPath: after('product-group/', link) })],
  [/^product(\/[^/]*\d)?/, product],
  [/^offers.*/, (link) => listing(link, { promotion: { slug: after('offers/', link) } })],
  [/^brands$/, () => [screen(BrowseStackScreens.BRANDS)]],
  [/^brands.*/, (link) => listing(link, { brand: { slug: after('brands/', link) } })],
  [/^.*/, (link) => listing(link, { title: link.getParameter('title'), categorySlug: link.getPath() })],
]

/**
 * "shop" alone shows search results if it has a query and otherwise adds no screen, which leaves
 * the stack's front screen. The reveal game must precede the general "info" rule.
 */
const browseRules: Rules = [
  [/^shop$/, (link) => (link.getParameter('query') ? searchResults(link) : [])],
  [/^shop/, (link) => applyRules(shopRules, link.redirectPathTo(after('shop/', link)))],
  [/^suggestions/, () => [screen(BrowseStackScreens.SEARCH)]],
  [/^search/, searchResults],
  [/^guided.*/, (link) => [stack(BrowseStackScreens.GUIDED_SELLING, getGuidedSellingRouteState(link))]],
  [/^info\/spin-to-reveal/, spinToReveal],
  [/^(info|christmas|wellness-hubs).*/, (link) => landingPage(link.getPath())],
]

export const isBrowsePage = (link: PathInfo): boolean =>
  link.getPath().startsWith('shop/')
    ? hasPage(shopRules, link.redirectPathTo(after('shop/', link)))
    : hasPage(browseRules, link)

/** Returns the screens that a link opens in a browse stack, whichever tab holds that stack. */
export const getBrowseRouteState = (link: PathInfo): LinkRoute[] => applyRules(browseRules, link)

/** The parameters of the first screen that a path opens in a browse stack. */
export const getListingParamsFromSlug = (path: string): object | undefined =>
  getBrowseRouteState(new PathInfo(path))[0]?.params

/** Parses the path of a quiz page: "sleep/2/3" for a question, or "sleep/results/abc" for the results. */
export function getGuidedSellingConfig(text: string): RouteParams['GuidedSelling:GuidedSelling'] {
  // Missing parts are undefined, so "sleep" alone yields just the campaign.
  const [campaign, group, number] = text.split('/')
  return group === 'results'
    ? { campaign, resultsKey: number ? `results/${number}` : undefined }
    : { campaign, questionGroup: group, questionNumber: number }
}

/**
 * With "guided" alone there is no "guided/" to remove, so the campaign is "guided".
 */
export const getGuidedSellingRouteState = (link: PathInfo): LinkRoute[] => [
  screen(GuidedSellingStackScreens.GUIDED_SELLING, getGuidedSellingConfig(after('guided/', link))),
]

export const getStateForBrowseRoute = (link: PathInfo): LinkState =>
  addToTab(MainTabsScreens.BROWSE, BrowseStackScreens.CATEGORIES, getBrowseRouteState(link))
