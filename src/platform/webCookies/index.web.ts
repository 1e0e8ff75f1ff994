import type { WebCookies } from './types'

/** Nothing is left to clear here: a private page's cookies are removed when its frame closes. */
export const webCookies: WebCookies = { clear: () => undefined }
