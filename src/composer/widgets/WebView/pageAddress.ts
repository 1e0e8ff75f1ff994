import { isAnchor, stripLeadingSlash } from '@/navigation/service/appLinks'
import type { Device } from '@/platform/device/types'
import { canonicalAddress, originOf } from '@/platform/webPage/originOf'
import type { PageRequest } from '@/platform/webPage/types'

/** Resolves a layout's URI, which may be just a path on the site. Returns undefined if it is not a web address. */
export function pageAddress(uri: string, sitePrefix = ''): string | undefined {
  const isPath = !/^[a-z][a-z\d+.-]*:/i.test(uri)
  const address = isPath ? `${sitePrefix}/${stripLeadingSlash(uri)}` : uri
  return originOf(address) && address
}

/** Says whether a request loads in the web view: the page itself, its anchors and the rest of the site do. */
export function loadsInPlace(
  { url, isTopFrame }: PageRequest,
  { page, sitePrefix, os }: { page: string; sitePrefix: string | undefined; os: Device['os'] },
): boolean {
  const origin = originOf(url)
  const asked = canonicalAddress(url)
  const own = canonicalAddress(page)
  if (asked === own) return true
  // An iPhone also asks about what a frame shows.
  if (os === 'ios' && !isTopFrame) return true
  if (!origin) return false
  return origin === originOf(sitePrefix) || (origin === originOf(page) && isAnchor(own, asked))
}
