import { stripLeadingSlash } from '@/navigation/service/appLinks'
import { push } from '@/navigation/service/navigationService'
import { openLink } from '@/navigation/service/openLink'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens, LeaflineStackScreens } from '@/navigation/service/routes'
import { canonicalAddress, originOf } from '@/platform/webPage/originOf'
import { getSitePrefix } from '@/utils/buildConfiguration'

/** The magazine's path on the site. */
const LEAFLINE_PATH = '/the-leafline'
/** The site that hosts the magazine, in every region. */
const DOMAIN = getSitePrefix()

/** The lookbehind keeps the regex linear, so that an address made of slashes cannot freeze the app. */
export const removeTrailingSlash = (text: string): string => text.replace(/(?<!\/)\/+$/, '')

/**
 * Splits an address into its path and the rest (query and fragment). Only the path says where a link leads: another
 * site may have an article's address in its query, for sharing, or a host name that starts like one of our sections.
 */
function partsOf(address: string): [path: string, rest: string] {
  const place = address.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, '')
  const end = place.search(/[?#]/)
  return end < 0 ? [place, ''] : [place.slice(0, end), place.slice(end)]
}

const pathOf = (address: string) => removeTrailingSlash(partsOf(address)[0])

/** Returns the URL of a magazine page, given its whole path or its path relative to the magazine's. */
export function pageAddress(path = ''): string {
  const isWhole = partsOf(path)[0].includes(LEAFLINE_PATH)
  // Without a slash, the path would become part of the host name.
  return removeTrailingSlash(DOMAIN + (isWhole ? `/${stripLeadingSlash(path)}` : LEAFLINE_PATH + path))
}

export const isSite = (address: string): boolean => originOf(address) === originOf(DOMAIN)

export const isSamePage = (page: string, address: string): boolean =>
  canonicalAddress(removeTrailingSlash(address)) === canonicalAddress(page)

/** Whether the address is an anchor on this page or on a page below it. */
export function isAnchor(page: string, address: string): boolean {
  const [top = ''] = page.split('#')
  return address.includes('#') && canonicalAddress(address).startsWith(canonicalAddress(top))
}

/**
 * Opens a link so that going back returns to the article. Links that perform an action are refused, because a page can
 * request one without a press.
 */
export const openFromPage = (address: string): void =>
  void openLink(address, { mayAct: false, isInPlace: true })

/** A rule returns whether it has handled the address. */
type Rule = (address: string) => boolean

/** Builds a rule that hands the app the addresses whose path contains one of the texts. */
const handsOn =
  (...texts: string[]): Rule =>
  (address) => {
    const path = pathOf(address)
    if (!texts.some((text) => path.includes(text))) return false
    openFromPage(address)
    return true
  }

export const navigateToArticle: Rule = (address) => {
  const [place, rest] = partsOf(address)
  const [, path = ''] = place.split(LEAFLINE_PATH)
  if (!removeTrailingSlash(path)) return false
  push(LeaflineStackScreens.ARTICLES_WEB, { path: path + rest, hideBackButton: false })
  return true
}

export const navigateToProduct: Rule = (address) => {
  const [, product = ''] = pathOf(address).split('/shop/product/')
  const id = product.split('-').at(-1)
  if (!id) return false
  const [, skuId] = /[?&]skuid=([^&#]+)/.exec(address) ?? []
  pushInBrowse(BrowseStackScreens.DETAIL, { productData: { id: skuId ?? id, product: { id } } })
  return true
}

export const navigateToBrand: Rule = (address) => {
  const [, slug] = pathOf(address).split('/shop/brands/')
  if (!slug) return false
  pushInBrowse(BrowseStackScreens.LISTING, { brand: { slug } })
  return true
}

export const navigateToCDP = handsOn('/shop/health-wellness', '/wellness-hubs/gut-health')

/** These sections of the shop are not categories. The app's link rules handle them. */
const sections = /\/shop\/(brands|promotion-page|(product-group|offers|info|wellness-hubs)\/.*)$/

export const navigateToListing: Rule = (address) => {
  const path = pathOf(address)
  if (!path.includes('/shop/')) return false
  if (sections.test(path)) openFromPage(address)
  else pushInBrowse(BrowseStackScreens.LISTING, { categorySlug: path.split('/').at(-1) })
  return true
}

export const navigateToInfo = handsOn('info/support', 'info/womens-health-support')

export const navitageToExternal: Rule = (address) => {
  if (isSite(address)) return false
  openFromPage(address)
  return true
}

export const navigateToAppCDP = handsOn('/wellness-hubs/womens-hormone-health')

/** The first rule that handles an address wins. */
const rules = [
  navigateToArticle,
  navigateToProduct,
  navigateToBrand,
  navigateToCDP,
  navigateToListing,
  navigateToInfo,
  navitageToExternal,
  navigateToAppCDP,
]

/** Opens app pages in the app and other sites outside it. Returns true if the web view should load the address. */
export const shouldAllowNavigate = (address: string): boolean => !rules.some((takes) => takes(address))
