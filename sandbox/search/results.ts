/*
 * Builds one page of a product listing, whether it comes from a category, a brand, a promotion, a
 * product group, a text query or a list of SKU ids. The products are gathered first, then narrowed
 * by the shopper's filters, then sorted, and only then cut to a page, so totals and filters
 * describe the whole listing. Gathering starts in best-seller order, on which the default sort and
 * the ties of the other sorts rely. A query is scored twice: once to decide which products match,
 * and once to rank them.
 */
import { brands } from '../assortment/brands'
import { offers } from '../assortment/offers'
import { productsIn, type Product } from '../assortment/products'
import { pathOf, trailTo } from '../assortment/range'
import { productsOf } from '../assortment/selections'
import { inLanguageOf, type Words } from '../core/words'
import type { Site } from '../regions/sites'
import { filtered, type FilterInput } from './facets'
import { findSkus } from './terms'

type Optional<T> = T | null | undefined

export type SearchInput = {
  /**
   * This selects no products, but like every other field it becomes part of the listing's id.
   */
  config?: Optional<string>
  skuIds?: Optional<Optional<string>[]>
  brandSlug?: Optional<string>
  promotionSlug?: Optional<string>
  categoryPath?: Optional<string>
  productGroupPath?: Optional<string>
  query?: Optional<string>
  sortBy?: Optional<string>
  filters?: Optional<Optional<FilterInput>[]>
}

/** These hand-picked product groups are keyed by slug. */
const productGroups: Record<string, { name: Words; among(bestSellers: Product[]): Product[] }> = {
  'thirty-favourites': {
    name: ['Our thirty favourites', 'Onze dertig favorieten'],
    among: (bestSellers) => bestSellers.slice(0, 30),
  },
  'product-of-the-week': {
    name: ['Product of the week', 'Product van de week'],
    among: (bestSellers) => bestSellers.slice(0, 1),
  },
}

/**
 * Slugs come from the request, so only the table's own keys count: "constructor" gives undefined
 * rather than a member that each object inherits. An empty or missing key gives undefined too.
 */
const own = <T>(table: Record<string, T>, key: Optional<string>) =>
  key && Object.hasOwn(table, key) ? table[key] : undefined

/** Returns a listing's products before the shopper's filters apply, best sellers first. */
function found(site: Site, input: SearchInput): Product[] {
  const { skuIds, categoryPath, brandSlug, promotionSlug, productGroupPath, query } = input
  // A list of ids overrides all other criteria and keeps its own order, duplicates included.
  // Unknown and null ids drop out, and an empty list gives an empty listing.
  if (skuIds) return skuIds.flatMap((id) => productsIn(site).get(id ?? '') ?? [])
  const bestSellers = productsOf(site, categoryPath ?? undefined)
  // The group takes its share before brand, promotion and query narrow it, so "thirty-favourites"
  // with a brand can hold fewer than thirty. An unknown group gives nothing, not the full range.
  const grouped = productGroupPath
    ? (own(productGroups, productGroupPath)?.among(bestSellers) ?? [])
    : bestSellers
  // Undefined means that there is no query and everything fits, whereas an empty map means that
  // nothing matched.
  const fits = query ? findSkus(query) : undefined
  return grouped.filter(
    ({ id, brand, promotions }) =>
      (!brandSlug || brand?.slug === brandSlug) &&
      (!promotionSlug || promotions.some(({ slug }) => slug === promotionSlug)) &&
      (!fits || fits.has(id)),
  )
}

const isNew = ({ flags }: Product) => Number(flags.topLeft?.type === 'NEWIN')

/**
 * Without compare, the products keep the order in which they were gathered.
 */
type SortOption = { value: string; label: Words; compare?: (a: Product, b: Product) => number }

/** Products that compare as equal stay in best-seller order. */
const sortOptions: SortOption[] = [
  { value: 'best_sellers:d', label: ['Best sellers', 'Bestsellers'] },
  { value: 'new_tags:d', label: ['New in', 'Nieuw'], compare: (a, b) => isNew(b) - isNew(a) },
  {
    value: 'price:a',
    label: ['Price: low to high', 'Prijs: laag naar hoog'],
    compare: (a, b) => a.finalPrice - b.finalPrice,
  },
  {
    value: 'price:d',
    label: ['Price: high to low', 'Prijs: hoog naar laag'],
    compare: (a, b) => b.finalPrice - a.finalPrice,
  },
  {
    value: 'rating:d',
    label: ['Highest rated', 'Best beoordeeld'],
    compare: (a, b) => Number(b.rating) - Number(a.rating),
  },
]

/**
 * With a query, "relevance:d" comes first and so becomes the default in searchResults. Without one
 * it is not offered, and asking for it falls back to best sellers.
 */
function optionsFor({ query }: SearchInput): SortOption[] {
  if (!query) return sortOptions
  const fits = findSkus(query)
  // Scores of 5 for a and 3 for b give 3 - 5 = -2, which puts a first.
  const compare = (a: Product, b: Product) => (fits.get(b.id) ?? 0) - (fits.get(a.id) ?? 0)
  return [{ value: 'relevance:d', label: ['Best match', 'Beste match'], compare }, ...sortOptions]
}

/**
 * The first match wins, in the order category, brand, promotion, group. A brand has one name,
 * which fills both language places. A plain query has no name.
 */
function nameOf(input: SearchInput): Words | undefined {
  const brand = own(brands, input.brandSlug)
  return (
    trailTo(input.categoryPath ?? '')?.at(-1)?.name ??
    (brand && [brand.name, brand.name]) ??
    own(offers, input.promotionSlug)?.text ??
    own(productGroups, input.productGroupPath)?.name
  )
}

/** Lists show only the purchases, so here a product without any has no such record, even if its page has one. */
const listed = (product: Product): Product => ({
  ...product,
  socialMessaging: product.socialMessaging?.purchases ? product.socialMessaging : null,
})

/** Returns one page of a listing, counted from 1, with the filters and sort options of the whole listing. */
export function searchResults(site: Site, input: SearchInput, pageNumber: number, pageSize: number) {
  const say = inLanguageOf(site)
  const options = optionsFor(input)
  const sort = options.find(({ value }) => value === input.sortBy) ?? options[0]
  const { products, ...filters } = filtered(found(site, input), input.filters, site)
  // This must come before the slice below, or each page would be sorted only within itself.
  if (sort?.compare) products.sort(sort.compare)
  const name = nameOf(input)
  const trail = trailTo(input.categoryPath ?? '')
  // The id leaves out page number and size, so all pages of a listing share it, while another
  // filter or sort order changes it. Page 2 of size 30 takes positions 30 to 59, and a page past
  // the end is empty.
  return {
    id: JSON.stringify([site.id, input]),
    name: name && say(name),
    category: trail && { path: pathOf(trail), slug: trail.at(-1)?.slug },
    totalProducts: products.length,
    products: products.slice((pageNumber - 1) * pageSize, pageNumber * pageSize).map(listed),
    ...filters,
    availableSortOptions: options.map(({ value, label }) => ({ value, label: say(label) })),
    currentSortOption: sort?.value,
  }
}
