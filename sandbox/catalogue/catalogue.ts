/*
 * Resolves the catalogue's GraphQL fields for the site in the request's context. Each resolver
 * takes its arguments, finds products through productsIn or the selection helpers, and shapes the
 * answer; nothing is stored between requests. A product that can't be found leaves a query's field
 * undefined, which GraphQL sends as null, but a subscription to it is refused.
 */
import { productsIn } from '../assortment/products'
import {
  bundleItem,
  bundleOf,
  firstSizeOf,
  goingWith,
  productsOf,
  topSellers,
} from '../assortment/selections'
import { isWeekend } from '../core/days'
import { refused } from '../core/refusals'
import { inLanguageOf } from '../core/words'
import type { Resolvers } from '../core/graphql'
import { deliveryTextsOf } from '../content/terms'
import { searchResults, type SearchInput } from '../search/results'

type Optional<T> = T | null | undefined

/**
 * Keeps just the strings, so the helpers needn't deal with gaps in a client's list; no list at all
 * counts as an empty one.
 */
const present = (ids: Optional<Optional<string>[]>) => ids?.filter((id) => typeof id === 'string') ?? []

type Search = { input: SearchInput; pageNumber: number; pageSize: number }

export const catalogue = {
  searchResults: ({ input, pageNumber, pageSize }: Search, { site }) =>
    searchResults(site, input, pageNumber, pageSize),

  productRecommendations: (
    { skuId, skuIds, ochId }: { skuId?: string; skuIds?: Optional<string>[]; ochId?: string },
    { site },
  ) => goingWith(site, present([skuId, ...(skuIds ?? [])]), 'department', ochId),

  productRecommendationsV2: ({ skuIds, ochId }: { skuIds?: string[]; ochId?: string }, { site }) =>
    goingWith(site, present(skuIds), 'aisle', ochId),

  categoryTopSellers: ({ categoryName }: { categoryName: string }, { site }) =>
    topSellers(site, categoryName),

  /** A link may name only the product line, in which case its first size is shown. */
  productDetail: ({ skuId, productId }: { skuId?: string; productId?: string }, { site }) => {
    // A known SKU wins over the product line, even if both are given.
    const product = productsIn(site).get(skuId ?? '') ?? firstSizeOf(site, productId)
    return (
      product && {
        ...product,
        // Left as a function so that the recommendations are worked out only for queries that ask
        // for content.
        content: () => [
          {
            __typename: 'ProductsSection',
            id: `${product.id}-more`,
            type: 'PRODUCTRECOMMENDATIONS',
            title: inLanguageOf(site)(['Why not try?', 'Ook iets voor jou?']),
            items: goingWith(site, [product.id], 'aisle'),
          },
        ],
      }
    )
  },

  productBundle: ({ skuId }: { skuId?: string }, { site }) => {
    const product = productsIn(site).get(skuId ?? '')
    return (
      product && {
        bundle: `${product.id}-bundle`,
        items: bundleOf(site, product).map(bundleItem),
      }
    )
  },

  productBarcode: ({ barcode }: { barcode: string }, { site }) => {
    // Barcodes aren't a key of the product map, hence the scan.
    const found = productsOf(site).find((product) => product.barcode === barcode)
    return found && { barcode, productId: found.product.id, skuId: found.id }
  },

  // The day is checked on every request, so the countdown changes with it while the server keeps
  // running.
  cmsDeliveryInformation: (_, { site }) => ({
    countdown: { hidden: isWeekend(site, 1), countdownLength: 14, endTime: 22 },
    results: deliveryTextsOf(site),
  }),

  createEmailSubscription: ({ och, email, sku }: { och: string; email: string; sku: string }, { site }) => {
    // The check comes first, so an unknown SKU never gets a confirmation.
    if (!productsIn(site).has(sku)) throw refused('We do not know this product.')
    return { och, email, sku, createdAt: new Date().toISOString() }
  },
} satisfies Resolvers
