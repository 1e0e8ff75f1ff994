import { stripLeadingSlash } from '@/navigation/service/appLinks'
import { push } from '@/navigation/service/navigationService'
import { openLink } from '@/navigation/service/openLink'
import { pushInBrowse } from '@/navigation/service/pushInBrowse'
import { BrowseStackScreens, LeaflineStackScreens } from '@/navigation/service/routes'
import { canonicalAddress, originOf } from '@/platform/webPage/originOf'
import { getSitePrefix } from '@/utils/buildConfiguration'

/** The hub's path on the site. */
const LEAFLINE_PATH = '/the-leafline'
/** The site that has the hub, whatever the region. */
const DOMAIN = getSitePrefix()

/** Looks at each run of slashes once: an address made of them must not hold up the app. */
export const removeTrailingSlash = (text: string): string => text.replace(/(?<!\/)\/+$/, '')

/**
 * The path, and what it is asked with. Only the path says where a link leads: other sites are handed the address of an
 * article in their query, to share it, or have a name that begins like one of our sections.
 */
function partsOf(address: string): [path: string, rest: string] {
  const place = address.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, '')
  const end = place.search(/[?#]/)
  return end < 0 ? [place, ''] : [place.slice(0, end), place.slice(end)]
}

const pathOf = (address: string) => removeTrailingSlash(partsOf(address)[0])

/** The web address of a page of the hub, given by its path below the hub's or by its whole path. */
export function pageAddress(path = ''): string {
  const isWhole = partsOf(path)[0].includes(LEAFLINE_PATH)
  // What follows the site's name without a slash would become a part of it.
  return removeTrailingSlash(DOMAIN + (isWhole ? `/${stripLeadingSlash(path)}` : LEAFLINE_PATH + path))
}

export const isSite = (address: string): boolean => originOf(address) === originOf(DOMAIN)

export const isSamePage = (page: string, address: string): boolean =>
  canonicalAddress(removeTrailingSlash(address)) === canonicalAddress(page)

/** A place on the page, or on one below it. */
export function isAnchor(page: string, address: string): boolean {
  const [top = ''] = page.split('#')
  return address.includes('#') && canonicalAddress(address).startsWith(canonicalAddress(top))
}

/**
 * Opens what the app has, from where back leads to the article, and nothing that acts for the shopper: a page asks without
 * a press, too.
 */
export const openFromPage = (address: string): void =>
  void openLink(address, { mayAct: false, isInPlace: true })

/** Says whether it has taken the address. */
type Rule = (address: string) => boolean

/** Hands on the addresses whose path holds one of the texts. */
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

/** Sections of the shop that are no categories. The app's own links know them. */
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

/** The first that takes an address counts. */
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

/** Opens in the app what belongs there, and other sites outside; true for what is left to the web view. */
export const shouldAllowNavigate = (address: string): boolean => !rules.some((takes) => takes(address))
