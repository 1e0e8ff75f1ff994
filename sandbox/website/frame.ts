import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { inLanguageOf, type Words } from '../core/words'
import type { Answer, SandboxRequest } from '../core/answers'
import { html, htmlDocument, markup } from '../core/html'
import { siteOf, type Site } from '../regions/sites'

export type Content = ReturnType<typeof html>

/** Finds the site of a web request from its address, the app's cookie, or else the browser's language. */
export function countryOf({ query, headers }: SandboxRequest): Site {
  const { cookie = '', 'accept-language': languages = '' } = headers
  const [, language = languages] = /(?:^|; )locale=(\w+)/.exec(cookie) ?? []
  return siteOf({ 'site-id': query.get('site') ?? (language.startsWith('nl') ? '40' : '10') })
}

export const style = markup(readFileSync(join(__dirname, 'website.css'), 'utf8'))

const menu: [link: string, name: Words][] = [
  ['/site/shop/food-drink', ['Food & drink', 'Eten & drinken']],
  ['/site/the-leafline', ['The Leafline', 'The Leafline']],
  ['/site/my-account/my-details/view', ['My account', 'Mijn account']],
]

/**
 * Builds a page of the web shop. The app hides its header and footer by class name, and requests some pages without
 * them.
 */
export function sitePage(
  request: SandboxRequest,
  title: string,
  content: Content,
  isBare = request.headers['x-fhx-composer'] === 'true',
): Answer {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  const head = html`<header class="Header-module--header">
    <a href="/site">Fernhall</a>
    ${menu.map(([link, name]) => html`<a href="${link}?site=${site.id}">${say(name)}</a>`)}
  </header>`
  const foot = html`<footer>${say(['Good for you since 1971', 'Sinds 1971 goed voor jou'])}</footer>`
  return htmlDocument({
    language: site.language.languageCode,
    title: `${title} | Fernhall`,
    style,
    body: html`<body class="page">
      ${!isBare && head}
      <main>${content}</main>
      ${!isBare && foot}
    </body>`,
  })
}

/** Builds a page of another service, which never has the shop's header and footer. */
export const barePage = (request: SandboxRequest, title: string, content: Content) =>
  sitePage(request, title, content, true)
