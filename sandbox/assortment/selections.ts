import { chance } from '../core/chance'
import { oneOfEach } from '../core/oneOfEach'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import { productsIn, type Product } from './products'

export const canBeBought = ({ availability }: Product) =>
  ['INSTOCK', 'LOWINSTOCK'].includes(availability.status)

/** Returns the products of a category (given by slug or path), best sellers first. */
export const productsOf = (site: Site, category?: string) =>
  [...productsIn(site).values()]
    .filter(({ categorySlugs }) => !category || categorySlugs.includes(category.split('/').at(-1) ?? ''))
    .sort((a, b) => b.sold - a.sold)

/** Returns the product that represents a line when no size is named. */
export const firstSizeOf = (site: Site, productId?: string | null) =>
  [...productsIn(site).values()].find(({ product }) => product.id === productId)

/** Picks enough products to fill a carousel, the first of each line. */
const forCarousel = (products: Product[]) =>
  oneOfEach(products.filter(canBeBought), ({ product }) => product.id).slice(0, 12)

export const topSellers = (site: Site, category?: string) => forCarousel(productsOf(site, category))

/** Says where related products come from: the same main category, or the same category one level below it. */
type Nearness = 'department' | 'aisle'

/** Recommends products that go with the given ones, or with the shopper when none are given. */
export function goingWith(site: Site, skuIds: string[], nearness: Nearness, shopper = '') {
  const given = skuIds.flatMap((id) => productsIn(site).get(id) ?? [])
  if (!given.length && !shopper) return []
  const depth = nearness === 'department' ? 0 : 1
  const key = given.map(({ id }) => id).join() || shopper
  const rank = ({ id, sold }: Product) => chance(`${key} with ${id}`) * (20 + sold)
  return forCarousel(
    productsOf(site)
      .filter(({ product }) => !given.some((one) => one.product.id === product.id))
      .filter(
        ({ categorySlugs }) =>
          !given.length || given.some((one) => one.categorySlugs[depth] === categorySlugs[depth]),
      )
      .sort((a, b) => rank(b) - rank(a)),
  )
}

/** Returns a product and those often bought with it. In every fifth bundle one of the others is sold out. */
export function bundleOf(site: Site, product: Product) {
  const others = goingWith(site, [product.id], 'department')
  const soldOut = productsOf(site, product.categorySlugs[0]).filter(
    (other) => !canBeBought(other) && other.product.id !== product.product.id,
  )
  const last = chance(`bundle with ${product.id}`) < 0.2 ? soldOut[0] : undefined
  return [product, ...others.slice(0, last ? 1 : 2), ...(last ? [last] : [])]
}

export const bundleItem = (product: Product) => ({
  skuid: product.id,
  variantId: product.product.id,
  title: product.name,
  price: product.finalPrice.toFixed(2),
  rating: product.rating,
  available: canBeBought(product),
  url: `/shop/product/${product.slug}-${product.product.id}?skuid=${product.id}`,
  thumbnail: mediaAddress(picturePath.product(product.id)),
})
