/*
 * Builds the shop's entry page and the landing page of a single category. The entry page combines
 * fixed links with the current season of the visit's site, which supplies the first category cards
 * and the campaign. `categoryPage` makes a page from a trail of categories, with a picture, cards
 * for the subcategories, the top sellers and a row of products per subcategory. Both pages hand
 * the visit on to the shared blocks.
 */
import { mainCategories, pathOf, type Trail } from '../../assortment/range'
import { topSellers } from '../../assortment/selections'
import { picturePath } from '../../pictures/pictures'
import {
  backIcon,
  brandCards,
  campaign,
  categoryCards,
  homeIcon,
  menuOf,
  productRow,
  searchHead,
  searchText,
  shelf,
  storesIcon,
} from '../blocks'
import type { Page } from '../types'
import { seasonOf } from '../seasons'
import {
  categorymenu,
  container,
  headersearchcategories,
  image,
  scrollview,
  spacing,
  title,
} from '../widgets'

/** These categories are popular in every season. */
const popular = ['magnesium', 'shampoo', 'honey', 'vitamin-c', 'chocolate']

export const shop: Page = {
  name: 'Shop',
  content: (visit) => {
    const { say } = visit
    // The season's three categories go before the popular ones, and the `Set` drops repeats but
    // keeps the first position. In February the season gives skin-care, chocolate and bath-body,
    // so the chocolate in `popular` falls away and seven slugs remain of eight.
    const season = seasonOf(visit.site)
    return [
      headersearchcategories(searchText(visit), {
        headerSearch: { left: homeIcon(visit), right: storesIcon(visit) },
        categories: [
          { id: 'offers', text: say(['Offers', 'Acties']), link: 'shop/promotion-page', isPromotion: true },
          { id: 'brands', text: say(['Brands', 'Merken']), link: 'shop/brands' },
          { id: 'vegan', text: say(['Vegan', 'Vegan']), link: 'shop/vegan-free-from/vegan-food' },
          {
            id: 'gluten',
            text: say(['Gluten free', 'Glutenvrij']),
            link: 'shop/vegan-free-from/gluten-free',
          },
          { id: 'sleep', text: say(['Sleep', 'Slaap']), link: 'shop/health-wellness/herbal-remedies/sleep' },
        ],
      }),
      scrollview(
        categoryCards(
          ['Popular now', 'Nu populair'],
          [
            ...new Set([
              season.opening.category,
              season.campaign.category,
              season.shelf.category,
              ...popular,
            ]),
          ],
          visit,
        ),
        categorymenu({ categories: mainCategories.map((category) => menuOf(category, visit)) }),
        spacing({ size: 'M' }),
        campaign(season.campaign, visit),
        productRow(['Flying off the shelves', 'Niet aan te slepen'], topSellers(visit.site), visit),
        brandCards(['Brands you will like', 'Merken waar je blij van wordt'], visit),
      ),
    ]
  },
}

/** Builds a category's landing page with its subcategories. */
export const categoryPage = (trail: Trail): Page => ({
  name: `Category - ${pathOf(trail)}`,
  // Without subcategories, the `&&` leaves `false` among the children of `scrollview`, which
  // therefore has to accept it, and the spread adds no rows.
  content: (visit) => {
    const { site, say, at } = visit
    // The last entry of the trail is the category that the page shows. The fallback satisfies the
    // type checker, as a trail with at least one entry has a last one.
    const category = trail[trail.length - 1] ?? trail[0]
    // Takes the slug first and returns the test that `shelf` applies to products. A product with
    // the slugs of two subcategories passes the test for both.
    const has = (slug: string) => (product: { categorySlugs: string[] }) =>
      product.categorySlugs.includes(slug)
    return [
      searchHead(visit, backIcon(visit)),
      scrollview(
        image({
          image: {
            url: at(picturePath.banner(category.slug, 1200, 600)),
            dimensions: { aspect: 2 },
          },
          fit: { fitType: { value: 'fillWidth' } },
        }),
        container({ margin: { top: 16 } }, title({ text: say(category.name), size: 'h2' })),
        category.categories.length > 0 &&
          categoryCards(
            undefined,
            category.categories.map(({ slug }) => slug),
            visit,
          ),
        productRow(['Top sellers', 'Populair'], topSellers(site, category.slug), visit),
        ...category.categories.map((part) => productRow(part.name, shelf(visit, has(part.slug)), visit)),
        brandCards(['Brands you will like', 'Merken waar je blij van wordt'], visit),
      ),
    ]
  },
})
