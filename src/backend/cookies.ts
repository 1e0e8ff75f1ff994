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

const isCookieValid = (cookie: StoredCookie | null) =>
  !!cookie?.name &&
  !!cookie.value &&
  !checkCookieMaxAge(cookie) &&
  !(cookie.expires && cookie.expires < dateUtils.now())

// A damaged store may hold null in place of a cookie or of them all.
const validOf = (cookies: CookieMap | null): CookieMap =>
  Object.fromEntries(Object.entries(cookies ?? {}).filter(([, cookie]) => isCookieValid(cookie)))

/** Nothing when the answer sets none. */
function getCookiesFromHeaders(headers: Headers): CookieMap | undefined {
  const text = headers.get(SET_COOKIES_KEY)
  if (!text) return undefined
  const date = headers.get('date')
  const responseDate = date ? new Date(date) : undefined
  // Several in one line; values go back as they came.
  const parsed = parseSetCookie(text, { decodeValues: false })
  return Object.fromEntries(parsed.map((cookie) => [cookie.name, { ...cookie, responseDate }]))
}

const revive = (key: string, value: unknown) =>
  (key === 'expires' || key === 'responseDate') && typeof value === 'string' ? new Date(value) : value

function getStoredCookies(): CookieMap | null {
  const text = syncStore(COOKIE_STORAGE_ID).getString(COOKIES_KEY)
  try {
    return text ? (JSON.parse(text, revive) as CookieMap | null) : {}
  } catch (failure) {
    const error = (failure as Error).message
    logError({ scope: 'Cookie', message: 'Parsing Cookie string failed', error })
    return {}
  }
}

/** Keeps what an answer of the gateway or the layout service sets; both hand cookies over in headers of their own. */
export function storeCookiesFromHeaders(headers: Headers): void {
  try {
    const cookies = getCookiesFromHeaders(headers)
    if (!cookies) return
    const kept = { ...validOf(getStoredCookies()), ...validOf(cookies) }
    syncStore(COOKIE_STORAGE_ID).set(COOKIES_KEY, JSON.stringify(kept))
  } catch (failure) {
    const error = (failure as Error).message
    logError({ scope: 'Cookie', message: 'Persisting Cookies failed', error })
  }
}

/** Empty while no cookie is held. */
export function getCookiesHeader(): Record<string, string> {
  const pairs = Object.values(validOf(getStoredCookies())).map(({ name, value }) => `${name}=${value}`)
  return pairs.length ? { [COOKIES_KEY]: pairs.join('; ') } : {}
}
