import { APP_URL_SCHEME } from '@/utils/buildConfiguration'
import { removeSubstring } from '@/utils/text'

const APP_PREFIX = `${APP_URL_SCHEME}://`

/** The lookbehind keeps the regex linear, so that a link made of slashes cannot freeze the app. */
export const trimSlashes = (text: string): string => text.replace(/^\/+|(?<!\/)\/+$/g, '')

/** Turns a path into an app link. */
export const inApp = (path: string): string => APP_PREFIX + trimSlashes(path)

/** Turns a link of the content service into an app link. A link with a ":" is assumed to have its own scheme. */
export const appUrl = (link: string): string => (link.includes(':') ? link : inApp(link))

/** The path of an app link, or of an address of the site that `prefix` names. */
export const appUrlPath = (url: string, prefix: string): string =>
  removeSubstring(url, [APP_PREFIX, prefix]).replace(/\/{2,}/g, '/')

export const slug = (text: string): string => text.toLowerCase().replaceAll(' ', '-')

export const isAnchor = (base: string, url: string): boolean => url.includes(base) && url.includes('#')

// These two strip a single slash, whereas `appUrl` strips all of them. Callers rely on the difference.
export const stripTrailingSlash = (text: string): string => (text.endsWith('/') ? text.slice(0, -1) : text)
export const stripLeadingSlash = (text: string): string => (text.startsWith('/') ? text.slice(1) : text)
