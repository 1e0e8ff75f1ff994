/*
 * Answers the catalogue's GraphQL fields from the products of the request's site. The resolvers
 * look a product up by SKU, product line or barcode, or leave the choice to the selection and
 * search helpers. Queries for one product give undefined if it is unknown, whereas submitting a
 * review or a subscription for it throws. The set of reviews already sent is the one piece of
 * state kept here.
 */
import { GraphQLError } from 'graphql'
import { productsIn, type Product } from './assortment/products'
import { bundleOf, canBeBought, goingWith, productsOf, topSellers } from './assortment/selections'
import { inLanguageOf } from './assortment/words'
import type { Resolvers } from './core/graphql'
import { seeded } from './core/seeded'
import { deliveryTextsOf } from './editorial/terms'
import { mediaAddress, picturePath } from './pictures'
import { prosAndConsOf } from './review/reviews'
import { searchResults, type SearchInput } from './search/results'
import type { Site } from './sites'

type Optional<T> = T | null | undefined

/**
 * Drops null and undefined ids and turns a missing list into an empty one: [null, '12', undefined]
 * becomes ['12'].
 */
const present = (ids: Optional<Optional<string>[]>) => ids?.filter((id) => typeof id === 'string') ?? []

/**
 * The id is that of the product line, which several sizes may share, so this scans the site's
 * products and returns the first match. It gives undefined if there is none.
 */
export const lineOf = (site: Site, productId: Optional<string>) =>
  [...productsIn(site).values()].find(({ product }) => product.id === productId)

/** Who has reviewed what. */
const reviewed = seeded(() => new Set<string>())

/**
 * The price becomes text with two decimals, so 4.5 is sent as "4.50". The address carries both the
 * line's id and the SKU, the two keys by which productDetail can find a product.
 */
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

type Search = { input: SearchInput; pageNumber: number; pageSize: number }

export const catalogue = {
  searchResults: ({ input, pageNumber, pageSize }: Search, { site }) =>
    searchResults(site, input, pageNumber, pageSize),

  // The single id goes before the list, and either may be missing.
  productRecommendations: (
    { skuId, skuIds, ochId }: { skuId?: string; skuIds?: Optional<string>[]; ochId?: string },
    { site },
  ) => goingWith(site, present([skuId, ...(skuIds ?? [])]), 'department', ochId),

  productRecommendationsV2: ({ skuIds, ochId }: { skuIds?: string[]; ochId?: string }, { site }) =>
    goingWith(site, present(skuIds), 'aisle', ochId),

  categoryTopSellers: ({ categoryName }: { categoryName: string }, { site }) =>
    topSellers(site, categoryName),

  /** A link may know only the line; then it is the first size that is shown. */
  productDetail: ({ skuId, productId }: { skuId?: string; productId?: string }, { site }) => {
    // The SKU decides; the line is searched only if the SKU is missing or not sold on this site.
    const product = productsIn(site).get(skuId ?? '') ?? lineOf(site, productId)
    return (
      product && {
        ...product,
        // As a function this is called by GraphQL's default resolver only when a query selects the
        // field, so other queries don't pay for the recommendations.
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
    // There is no fallback to a product line here, unlike in productDetail.
    const product = productsIn(site).get(skuId ?? '')
    return (
      product && {
        bundle: `${product.id}-bundle`,
        items: bundleOf(site, product).map(bundleItem),
      }
    )
  },

  prosAndCons: ({ productId }: { productId: string }, { site }) => {
    const product = lineOf(site, productId)
    return product && prosAndConsOf(product, site)
  },

  productBarcode: ({ barcode }: { barcode: string }, { site }) => {
    const found = productsOf(site).find((product) => product.barcode === barcode)
    return found && { barcode, productId: found.product.id, skuId: found.id }
  },

  cmsDeliveryInformation: (_, { site }) => ({
    countdown: { hidden: false, countdownLength: 14, endTime: 22 },
    results: deliveryTextsOf(site),
  }),

  reviewSubmit: (
    { input }: { input?: { productId?: string; rating?: number; deviceFingerprint?: string } },
    { site, shopper, session },
  ) => {
    if (!lineOf(site, input?.productId)) throw new GraphQLError('error_unknown_product')
    if (!input?.rating || input.rating > 5) throw new GraphQLError('error_rating')
    // One review per reviewer and product line, whichever size was bought. A signed-in shopper
    // counts by id, so a second device makes no difference; others count by fingerprint, or else
    // by session.
    const review = `${input.productId} by ${shopper?.id ?? input.deviceFingerprint ?? session.id}`
    if (reviewed.current.has(review)) throw new GraphQLError('ERROR_DUPLICATE_SUBMISSION')
    // Recorded only after the checks, so a refused attempt can be sent again.
    reviewed.current.add(review)
    return true
  },

  createEmailSubscription: ({ och, email, sku }: { och: string; email: string; sku: string }, { site }) => {
    if (!productsIn(site).has(sku)) throw new GraphQLError('We do not know this product.')
    return { och, email, sku, createdAt: new Date().toISOString() }
  },
} satisfies Resolvers
