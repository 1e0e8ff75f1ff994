import { isAnchor, stripLeadingSlash } from '@/navigation/service/appLinks'
import type { Device } from '@/platform/device/types'
import { canonicalAddress, originOf } from '@/platform/webPage/originOf'
import type { PageRequest } from '@/platform/webPage/types'

/** Layouts may name a page of the site by its path. Nothing for an address that is no web page's. */
export function pageAddress(uri: string, sitePrefix = ''): string | undefined {
  const isPath = !/^[a-z][a-z\d+.-]*:/i.test(uri)
  const address = isPath ? `${sitePrefix}/${stripLeadingSlash(uri)}` : uri
  return originOf(address) && address
}

/** The page itself, places on it and the rest of the site stay in the web view. */
export function loadsInPlace(
  { url, isTopFrame }: PageRequest,
  { page, sitePrefix, os }: { page: string; sitePrefix: string | undefined; os: Device['os'] },
): boolean {
  const origin = originOf(url)
  const asked = canonicalAddress(url)
  const own = canonicalAddress(page)
  if (asked === own) return true
  // Android does not tell frames from pages.
  if (os === 'ios' && !isTopFrame) return true
  if (!origin) return false
  return origin === originOf(sitePrefix) || (origin === originOf(page) && isAnchor(own, asked))
}
