import { originOf } from '@/platform/webPage/originOf'
import type { PageSource } from '@/platform/webPage/types'

/** Cookies by name. */
export type Cookies = Record<string, string>

/** These cookies let a page act as the shopper. */
const credentials = ['mobileToken', 'JSESSIONID', 'user_cookie']

/** A document without an address of its own has an origin that equals no other; browsers call it "null". */
const originOfSource = (source: PageSource) =>
  'uri' in source ? originOf(source.uri) : (originOf(source.baseUrl) ?? 'null')

/** Filters the cookies for a page. Only our own site gets those that identify the shopper. */
export function cookiesFor(source: PageSource, cookies: Cookies, sitePrefix: string | undefined): Cookies {
  const origin = originOf('uri' in source ? source.uri : source.baseUrl)
  if (!origin) return {}
  const isSite = origin === originOf(sitePrefix)
  return Object.fromEntries(Object.entries(cookies).filter(([name]) => isSite || !credentials.includes(name)))
}

/**
 * Builds a script that exits at once on any origin but the source's. Web views run their scripts in every page that
 * they reach, including by a link or a redirect.
 */
export const scriptFor = (source: PageSource, ...statements: (string | undefined)[]): string =>
  `if (location.origin === ${JSON.stringify(originOfSource(source) ?? '')}) {
${statements.filter(Boolean).join('\n')}
}`

const pairs = (cookies: Cookies) => Object.entries(cookies).map(([name, value]) => `${name}=${value}`)

export const cookieHeader = (cookies: Cookies): { Cookie?: string } =>
  Object.keys(cookies).length ? { Cookie: pairs(cookies).join('; ') } : {}

export const cookieScript = (cookies: Cookies): string =>
  pairs(cookies)
    .map((pair) => `document.cookie = ${JSON.stringify(`${pair};path=/;`)}`)
    .join('\n')

/** Lays a style sheet over the page's own. */
export function styleScript(css = ''): string {
  if (!css.trim()) return ''
  const important = css.replaceAll(';', ' !important;').replace(/[\r\n]/g, '')
  return `{
  const style = document.createElement('style')
  style.textContent = ${JSON.stringify(important)}
  document.body.appendChild(style)
}`
}
