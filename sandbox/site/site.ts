/*
 * Answers requests for the web shop's pages under /site. The path loses that prefix and one final
 * slash, then goes through a list of tests, and the first that fits decides the page. Services
 * outside the shop get a plain signpost, and both kinds of article share one layout. A lookup that
 * finds nothing gives undefined, which ends as a page with status 404.
 */
import { inLanguageOf, type Words } from '../assortment/words'
import type { Answer, SandboxRequest } from '../core/answers'
import { html, markup } from '../core/html'
import { articlesOf } from '../editorial/leafline'
import { articlesFor } from '../layouts/pages/articles'
import { picturePath } from '../pictures'
import { accountPage } from './account'
import { countryOf, sitePage } from './frame'
import { paymentPage } from './payment'
import { categoryPage, productPage } from './shop'
import { surveyPage } from './survey'

/**
 * The common shape of magazine articles and articles found by path. Each caller renames its own
 * fields to fit.
 */
type Article = {
  title: string
  theme: string
  introduction: string
  parts: { title: string; content: string }[]
}

const articlePage = (request: SandboxRequest, { title, theme, introduction, parts }: Article) =>
  sitePage(
    request,
    title,
    html`<img class="picture" src="${picturePath.banner(theme, 1200, 480)}" alt="" />
      <h1>${title}</h1>
      <p class="lead">${introduction}</p>
      ${parts.map(
        (part) =>
          html`<h2>${part.title}</h2>
            ${markup(part.content)}`,
      )}`,
  )

function magazine(request: SandboxRequest, slug: string) {
  const site = countryOf(request)
  const articles = articlesOf(site)
  // Links include the section, so the slug "green-tea" is looked up as "the-leafline/green-tea".
  const article = articles.find(({ link }) => link === `the-leafline/${slug}`)
  if (article)
    return articlePage(request, { ...article, theme: article.category, introduction: article.preview })
  // An unknown slug must not fall through to the list, so undefined leads to the 404 page. Only
  // the bare section, with an empty slug, shows all articles.
  if (slug) return undefined
  return sitePage(
    request,
    'The Leafline',
    html`<h1>The Leafline</h1>
      <p class="lead">${inLanguageOf(site)(['Read, taste, try.', 'Lezen, proeven, proberen.'])}</p>
      <ul class="cards">
        ${articles.map(
          ({ title, link, category }) =>
            html`<li>
              <a href="/site/${link}">
                <img src="${picturePath.banner(category, 600, 400)}" width="600" height="400" alt="" />
                <b>${title}</b>
              </a>
            </li>`,
        )}
      </ul>`,
  )
}

/** Stands for pages of other services, which the sandbox does not play. */
function signpost(request: SandboxRequest, title: Words, text: Words) {
  const say = inLanguageOf(countryOf(request))
  return sitePage(
    request,
    say(title),
    html`<h1>${say(title)}</h1>
      <p class="lead">${say(text)}</p>`,
  )
}

function pageAt(request: SandboxRequest, path: string): Answer | undefined {
  // Splits at the first slash: "shop/product/12" gives the section "shop" and the rest
  // "product/12". Without a slash the rest is empty.
  const [, section = '', rest = ''] = /^([^/]*)\/?(.*)$/.exec(path) ?? []
  if (path === 'checkout/payment') return paymentPage(request)
  // This must precede the test for the shop section, which would otherwise take "product/12" for a
  // category.
  if (path.startsWith('shop/product/')) return productPage(request)
  if (section === 'shop') return categoryPage(request, rest)
  if (section === 'my-account') return accountPage(request)
  if (section === 'the-leafline') return magazine(request, rest)
  if (section === 'follow')
    return signpost(
      request,
      [`Fernhall on ${rest}`, `Fernhall op ${rest}`],
      ['Our page there would open here.', 'Hier zou onze pagina daar openen.'],
    )
  if (path === 'book-a-call')
    return signpost(
      request,
      ['Book a call', 'Plan een gesprek'],
      ['The calendar of our experts would open here.', 'Hier zou de agenda van onze experts openen.'],
    )
  if (section === 'livechat')
    return signpost(
      request,
      ['Live video chat', 'Videochat'],
      ['One of our experts would answer here.', 'Hier zou een van onze experts je te woord staan.'],
    )
  if (path === 'get-the-app')
    return signpost(
      request,
      ['Fernhall in the app store', 'Fernhall in de appwinkel'],
      ['The newest version of the app would be here.', 'Hier zou de nieuwste versie van de app staan.'],
    )
  if (path.startsWith('live/s/')) return surveyPage(request)
  // The bare /site address has an empty path and opens on a category.
  if (!path) return categoryPage(request, 'food-drink')
  // The last resort is an article with exactly this path. If there is none, the undefined result
  // passes to the caller.
  const article = articlesFor(countryOf(request)).find((one) => one.path === path)
  return article && articlePage(request, { ...article, title: article.name })
}

/** The retailer's web shop, as far as the app shows it. */
export function site(request: SandboxRequest): Answer {
  // For example, "/site/shop/tea/" becomes "shop/tea", so a path matches with or without its final
  // slash.
  const path = request.path.replace(/^\/site\/?/, '').replace(/\/$/, '')
  const found = pageAt(request, path)
  if (found) return found
  const missing = signpost(
    request,
    ['This page is not here', 'Deze pagina is er niet'],
    ['It may have moved. Try the menu.', 'Misschien is hij verhuisd. Probeer het menu.'],
  )
  // The signpost is an ordinary page, so its status is set on a copy.
  return { ...missing, status: 404 }
}
