import { APP_URL_SCHEME } from '@/utils/buildConfiguration'
import { removeSubstring } from '@/utils/text'

const APP_PREFIX = `${APP_URL_SCHEME}://`

/** Looks at each run of slashes once: a link made of them must not hold up the app. */
export const trimSlashes = (text: string): string => text.replace(/^\/+|(?<!\/)\/+$/g, '')

/** A path as a link to the app. */
export const inApp = (path: string): string => APP_PREFIX + trimSlashes(path)

/** A link of the content service as a link to the app. One with a ":" is taken to have a scheme of its own. */
export const appUrl = (link: string): string => (link.includes(':') ? link : inApp(link))

/** The path of an app link, or of an address of the site that `prefix` names. */
export const appUrlPath = (url: string, prefix: string): string =>
  removeSubstring(url, [APP_PREFIX, prefix]).replace(/\/{2,}/g, '/')

export const slug = (text: string): string => text.toLowerCase().replaceAll(' ', '-')

export const isAnchor = (base: string, url: string): boolean => url.includes(base) && url.includes('#')

// One slash each, where appUrl takes whole runs: callers rely on the difference.
export const stripTrailingSlash = (text: string): string => (text.endsWith('/') ? text.slice(0, -1) : text)
export const stripLeadingSlash = (text: string): string => (text.startsWith('/') ? text.slice(1) : text)
