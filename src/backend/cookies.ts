import { parseSetCookie } from 'set-cookie-parser'
import { syncStore } from '@/platform/syncStore'
import { dateUtils } from '@/regional/dates'
import { logError } from '@/utils/log'

const COOKIE_STORAGE_ID = 'x-fhx-cookie-storage'
/** The stored map's key, and the header that the cookies go out in. */
const COOKIES_KEY = 'x-fhx-cookie'
const SET_COOKIES_KEY = 'x-fhx-set-cookie'

type StoredCookie = {
  name: string
  value: string
  expires?: Date
  /** Seconds after `responseDate`. */
  maxAge?: number
  responseDate?: Date
}
type CookieMap = Record<string, StoredCookie>

function checkCookieMaxAge({ maxAge, responseDate }: StoredCookie): boolean {
  if (maxAge === undefined) return false
  if (maxAge <= 0) return true
  return Boolean(responseDate) && Number(responseDate) + maxAge * 1000 < dateUtils.now().getTime()
}

const checkCookieExpiry = ({ expires }: StoredCookie): boolean => !!expires && expires < dateUtils.now()

const isCookieValid = (cookie: StoredCookie | null) =>
  !!cookie?.name && !!cookie.value && !checkCookieMaxAge(cookie) && !checkCookieExpiry(cookie)

// A damaged store may hold null in place of a cookie.
const filterOutInvalidCookies = (cookies: CookieMap | undefined): CookieMap =>
  Object.fromEntries(Object.entries(cookies ?? {}).filter(([, cookie]) => isCookieValid(cookie)))

function getDateHeader(headers: Headers): Date | undefined {
  const date = headers.get('date')
  return date ? new Date(date) : undefined
}

/** Returns undefined if the response sets no cookies. */
function getCookiesFromHeaders(headers: Headers): CookieMap | undefined {
  const text = headers.get(SET_COOKIES_KEY)
  if (!text) return undefined
  const responseDate = getDateHeader(headers)
  // The header holds several cookies. Values are not decoded, because they are sent back unchanged.
  const parsed = parseSetCookie(text, { decodeValues: false })
  return Object.fromEntries(parsed.map((cookie) => [cookie.name, { ...cookie, responseDate }]))
}

const revive = (key: string, value: unknown) =>
  (key === 'expires' || key === 'responseDate') && typeof value === 'string' ? new Date(value) : value

function parseCookies(text: string): CookieMap | undefined {
  try {
    return (JSON.parse(text, revive) as CookieMap | null) ?? undefined
  } catch (failure) {
    const error = (failure as Error).message
    logError({ scope: 'Cookie', message: 'Parsing Cookie string failed', error })
    return undefined
  }
}

/** Gives all stored cookies, expired ones included, or nothing when the store is empty or damaged. */
export function getStoredCookiesMap(): CookieMap | undefined {
  const text = syncStore(COOKIE_STORAGE_ID).getString(COOKIES_KEY)
  return text ? parseCookies(text) : undefined
}

export const clearCookies = (): void => void syncStore(COOKIE_STORAGE_ID).remove(COOKIES_KEY)

/** Stores the cookies that the gateway or the layout service sets. Both use a custom header for them. */
export function storeCookiesFromHeaders(headers: Headers): void {
  try {
    const cookies = getCookiesFromHeaders(headers)
    if (!cookies) return
    const kept = { ...filterOutInvalidCookies(getStoredCookiesMap()), ...filterOutInvalidCookies(cookies) }
    syncStore(COOKIE_STORAGE_ID).set(COOKIES_KEY, JSON.stringify(kept))
  } catch (failure) {
    const error = (failure as Error).message
    logError({ scope: 'Cookie', message: 'Persisting Cookies failed', error })
  }
}

const prepareCookiesHeaders = (cookies: CookieMap | undefined): string =>
  Object.values(filterOutInvalidCookies(cookies))
    .map(({ name, value }) => `${name}=${value}`)
    .join('; ')

/** Returns the cookie header, or an empty object if there are no cookies. */
export function getCookiesHeader(): Record<string, string> {
  const value = prepareCookiesHeaders(getStoredCookiesMap())
  return value ? { [COOKIES_KEY]: value } : {}
}
