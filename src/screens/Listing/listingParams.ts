/*
 * Derives the search input, the title and the test id of a listing from its route params. The
 * functions are pure, and each has its own order of precedence when several params are set.
 */
import type { SearchInput } from '@/backend/generated'
import type { RouteParams } from '@/navigation/service/routeParams'
import { translateTemplate } from '@/regional/translation'

export type ListingParams = RouteParams['Browse:Listing']

/** The search configurations, which decide how the backend searches and which filters it offers. */
export const PLPConfig = { PLP: 'plp-mobile', SRP: 'srp-mobile', PGP: 'pgp-mobile' } as const

/**
 * A product group wins over a query, so a search within a group still uses the group's
 * configuration.
 */
export function getListingConfigFromParams({ productGroupPath, query }: ListingParams): string {
  if (productGroupPath) return PLPConfig.PGP
  return query ? PLPConfig.SRP : PLPConfig.PLP
}

/**
 * Listing also uses this as its key, so a field added here makes the page remount when it changes.
 * The title is not part of it and can change without a new list.
 */
export const inputOf = (params: ListingParams): SearchInput => ({
  config: getListingConfigFromParams(params),
  brandSlug: params.brand?.slug,
  promotionSlug: params.promotion?.slug,
  categoryPath: params.categorySlug,
  productGroupPath: params.productGroupPath,
  query: params.query,
  filters: params.filters,
  sortBy: params.sort,
})

const searchTitle = (query: string) => translateTemplate`You searched for "${query}"`
const brandTitle = (name: string) => translateTemplate`Products by ${name}`
export const noResultsTitle = (query: string) => translateTemplate`No results for "${query}"`

export const countText = (count: number) =>
  count === 1 ? translateTemplate`${count} item` : translateTemplate`${count} items`

/**
 * Uses || and not ??, so that empty strings fall through as well. A brand with a slug but no name
 * gets the fallback, and "Results" comes last.
 */
export const getTitleFromParams = (
  { title, query, brand, promotion }: ListingParams,
  fallback?: string | null,
): string =>
  title ||
  (query && searchTitle(query)) ||
  (brand?.name && brandTitle(brand.name)) ||
  promotion?.name ||
  fallback ||
  translateTemplate`Results`

/**
 * The category comes first here and the product group last, unlike in the configuration, where the
 * product group decides before the query.
 */
export function getScreenTestIDFromParams(params: ListingParams): string {
  if (params.categorySlug) return 'listing-screen-category-listing'
  if (params.query) return 'listing-screen-search-listing'
  if (params.brand) return 'listing-screen-brand-listing'
  if (params.promotion) return 'listing-screen-promotion-listing'
  return params.productGroupPath ? 'listing-screen-product-group-listing' : 'listing-screen'
}
