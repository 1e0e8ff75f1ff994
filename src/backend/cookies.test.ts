/*
 * Checks the cookie store by feeding it response headers and reading back the request header. The
 * store outlives a test, so it is cleared before each.
 */
import { syncStore } from '@/platform/syncStore'
import { clearCookies, getCookiesHeader, storeCookiesFromHeaders } from './cookies'

/**
 * A negative number gives a time in the past.
 */
const at = (hours: number) => new Date(Date.now() + hours * 3_600_000).toUTCString()
/**
 * Without `cookies` the header is left out altogether, as in a response that sets none.
 */
const answer = (cookies?: string, date = at(0)) =>
  storeCookiesFromHeaders(new Headers({ date, ...(cookies && { 'x-fhx-set-cookie': cookies }) }))

beforeEach(clearCookies)

it('sends valid cookies back unchanged and in the order in which they came', () => {
  expect(getCookiesHeader()).toEqual({})
  // `gone` and `old` are dropped before they are stored: one has no lifetime left, the other
  // expired an hour ago.
  answer(`visit=a%20b; Path=/, region=GB; Expires=${at(1)}, gone=1; Max-Age=0, old=1; Expires=${at(-1)}`)
  // Max-Age counts from the response's date: sent two hours ago and valid for one, it is already
  // over.
  answer('late=1; Max-Age=3600', at(-2))
  answer('visit=c')
  answer()
  // An empty cookie does not delete the stored one, which stays until it expires.
  answer('region=; Max-Age=0')
  // `visit` keeps its first place although its value came last, because overwriting a key does not
  // move it.
  expect(getCookiesHeader()).toEqual({ 'x-fhx-cookie': 'visit=c; region=GB' })
  clearCookies()
  expect(getCookiesHeader()).toEqual({})
})

it.each(['null', '[1,null]', '{"visit":null}', '{"vis', '7'])(
  'counts %s in the store as no cookies',
  (text) => {
    // Puts the text straight into the store, under the same names that cookies.ts uses.
    syncStore('x-fhx-cookie-storage').set('x-fhx-cookie', text)
    expect(getCookiesHeader()).toEqual({})
    answer('visit=d')
    expect(getCookiesHeader()).toEqual({ 'x-fhx-cookie': 'visit=d' })
  },
)
