/*
 * Renders the shop's category and product pages as HTML in the language of the request's site. A
 * category is found by walking its path through the range, a product by the SKU in the query. Both
 * functions return undefined when nothing matches, which lets the caller answer with its own page
 * for missing addresses.
 */
import type { Product } from '../assortment/products'
import { productsIn } from '../assortment/products'
import { money } from '../assortment/prices'
import { pathOf, trailTo } from '../assortment/range'
import { topSellers } from '../assortment/selections'
import { inLanguageOf } from '../core/words'
import type { SandboxRequest } from '../core/answers'
import { html } from '../core/html'
import { picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import { countryOf, sitePage } from './frame'

/** Returns a product's path, relative to the website's root. */
export const addressOf = ({ id, slug, product }: Product) => `shop/product/${slug}-${product.id}?skuid=${id}`

/**
 * The product's address already holds a query, so the site is joined with "&" here, whereas the
 * links to subcategories start theirs with "?".
 */
const card = (product: Product, site: Site) =>
  html`<li>
    <a href="/site/${addressOf(product)}&site=${site.id}">
      <img src="${picturePath.product(product.id)}" width="600" height="600" alt="" />
      ${product.name} <b>${money(product.finalPrice, site)}</b>
    </a>
  </li>`

/** Shows a category with its best sellers. */
export function categoryPage(request: SandboxRequest, path: string) {
  const trail = trailTo(path)
  const category = trail?.at(-1)
  // An unknown path and an empty trail both end here, so the code below can rely on a last
  // category.
  if (!trail || !category) return undefined
  const site = countryOf(request)
  const say = inLanguageOf(site)
  return sitePage(
    request,
    say(category.name),
    html`<img class="picture" src="${picturePath.banner(category.slug, 1200, 480)}" alt="" />
      <h1>${say(category.name)}</h1>
      <ul class="cards">
        ${topSellers(site, category.slug).map((product) => card(product, site))}
      </ul>
      ${category.categories.map(
        (part) =>
          html`<a class="btn" href="/site/shop/${pathOf([...trail, part])}?site=${site.id}"
            >${say(part.name)}</a
          >`,
      )}`,
  )
}

/** A shared link opens this page for people who do not have the app. */
export function productPage(request: SandboxRequest) {
  const site = countryOf(request)
  const say = inLanguageOf(site)
  // Only skuid decides which product is shown. The slug and number in the path are there for
  // readers, so a link with an outdated slug still works.
  const product = productsIn(site).get(request.query.get('skuid') ?? '')
  if (!product) return undefined
  // The button's address lacks the /site prefix that the cards have, so it points to the app's own
  // route and not back to this page.
  return sitePage(
    request,
    product.name,
    html`<img class="picture" src="${picturePath.product(product.id)}" alt="${product.name}" />
      <h1>${product.name}</h1>
      <p class="lead">${money(product.finalPrice, site)}</p>
      <a class="btn btn-primary" href="/${addressOf(product)}"
        >${say(['Open in the app', 'Open in de app'])}</a
      >`,
  )
}
