/*
 * Answers requests for the web shop's pages. The request's path is stripped of its prefix and
 * matched against a list of routes, where the first match wins, and the page's own function then
 * does the rendering. A route may also yield undefined, for instance for an unknown product, and
 * that ends in the same 404 page as an address without a route.
 */
import { inLanguageOf, type Words } from '../core/words'
import type { Answer, SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import { articlesFor } from '../layouts/pages/articles'
import { accountPage } from './account'
import { bookingPage, liveChatPage } from './advice'
import { countryOf, sitePage } from './frame'
import { articlePage, breathingPage, magazine } from './magazine'
import { paymentPage } from './paymentPage'
import { categoryPage, productPage } from './shop'
import { surveyPage } from './survey'

/** Shows a placeholder for pages of other services, which the sandbox does not imitate. */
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
  // Splits at the first slash: "shop/food/tea" gives the section "shop" and the rest "food/tea",
  // while "shop" alone leaves the rest empty.
  const [, section = '', rest = ''] = /^([^/]*)\/?(.*)$/.exec(path) ?? []
  if (path === 'checkout/payment') return paymentPage(request)
  // This has to precede the shop section, which would otherwise take "product/..." for the path of
  // a category.
  if (path.startsWith('shop/product/')) return productPage(request)
  if (section === 'shop') return categoryPage(request, rest)
  if (section === 'my-account') return accountPage(request)
  if (section === 'the-leafline') return magazine(request, rest)
  if (path === 'embedded/breathing') return breathingPage(request)
  if (section === 'follow')
    return signpost(
      request,
      [`Fernhall on ${rest}`, `Fernhall op ${rest}`],
      ['Our page there would open here.', 'Hier zou onze pagina daar openen.'],
    )
  if (path === 'book-a-call') return bookingPage(request)
  // Just "livechat/test" passes true; other addresses in this section open the chat with false.
  if (section === 'livechat') return liveChatPage(request, rest === 'test')
  if (section === 'track')
    return signpost(
      request,
      ['Your parcel is on its way', 'Je pakket is onderweg'],
      [
        `The carrier's map of parcel ${rest} would be here.`,
        `Hier zou de kaart van de bezorger staan, met pakket ${rest}.`,
      ],
    )
  if (path === 'get-the-app')
    return signpost(
      request,
      ['Fernhall in the app store', 'Fernhall in de appwinkel'],
      ['The newest version of the app would be here.', 'Hier zou de nieuwste versie van de app staan.'],
    )
  if (path.startsWith('live/s/')) return surveyPage(request)
  // The website's root has no page of its own and shows this category instead.
  if (!path) return categoryPage(request, 'food-drink')
  // Articles come last and need an exact match with the whole path, so a route above hides an
  // article with the same address.
  const article = articlesFor(countryOf(request)).find((one) => one.path === path)
  return article && articlePage(request, { ...article, title: article.name })
}

/** The retailer's web shop, as far as the app shows it. */
export function site(request: SandboxRequest): Answer {
  // Both "/site/shop/" and "/site/shop" become "shop", and "/site" becomes the empty path of the
  // home page.
  const path = request.path.replace(/^\/site\/?/, '').replace(/\/$/, '')
  const found = pageAt(request, path)
  if (found) return found
  const missing = signpost(
    request,
    ['This page is not here', 'Deze pagina is er niet'],
    ['It may have moved. Try the menu.', 'Misschien is hij verhuisd. Probeer het menu.'],
  )
  // The signpost is an ordinary page, so its status is replaced in a copy.
  return { ...missing, status: 404 }
}
