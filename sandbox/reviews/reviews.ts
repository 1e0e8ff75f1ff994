/*
 * Answers the review queries and mutations of the GraphQL schema. Reviews come from the generator,
 * and the votes cast since the start are added each time they are read, so the generated ones stay
 * as they were. Votes and submissions live in seeded state that can be reset; a submission is only
 * remembered as made and does not join the list.
 */
import { GraphQLError } from 'graphql'
import type { Product } from '../assortment/products'
import { firstSizeOf } from '../assortment/selections'
import { inLanguageOf, type Words } from '../core/words'
import { numberFor } from '../core/chance'
import type { Resolvers } from '../core/graphql'
import { notFound } from '../core/refusals'
import { seeded } from '../core/seeded'
import { prosAndConsOf, reviewsOf, type Review } from './generatedReviews'
import type { Site } from '../regions/sites'

type Wanted = {
  productId: string
  limit: number
  offset: number
  sort?: string | null
  filter?: string | null
  search?: string | null
  reviewsIds?: (string | null)[] | null
}

type Order = { label: Words; compare: (a: Review, b: Review) => number }

/**
 * The keys are both what a query sends as `sort` and the ids of the options it gets back.
 */
const sorts: Record<string, Order> = {
  HELPFULNESS_DESCENDING: {
    label: ['Most useful', 'Meest nuttig'],
    compare: (a, b) => b.totalPositiveFeedbackCount - a.totalPositiveFeedbackCount,
  },
  SUBMISSION_TIME_DESCENDING: {
    label: ['Newest', 'Nieuwste'],
    // Compares the times as text, which only works while their format sorts in the order of time.
    compare: (a, b) => b.submissionTime.localeCompare(a.submissionTime),
  },
  RATING_DESCENDING: {
    label: ['Highest rating', 'Hoogste beoordeling'],
    compare: (a, b) => b.rating - a.rating,
  },
  RATING_ASCENDING: {
    label: ['Lowest rating', 'Laagste beoordeling'],
    compare: (a, b) => a.rating - b.rating,
  },
}

const filters: Record<string, { label: Words; stars?: number }> = {
  ALL: { label: ['All reviews', 'Alle beoordelingen'] },
  FIVE_STAR: { label: ['5 stars', '5 sterren'], stars: 5 },
  FOUR_STAR: { label: ['4 stars', '4 sterren'], stars: 4 },
  THREE_STAR: { label: ['3 stars', '3 sterren'], stars: 3 },
  TWO_STAR: { label: ['2 stars', '2 sterren'], stars: 2 },
  ONE_STAR: { label: ['1 star', '1 ster'], stars: 1 },
}

/** Holds the votes cast since the sandbox started, by review. */
const votes = seeded(() => new Map<string, Record<'POSITIVE' | 'NEGATIVE', number>>())

/**
 * Returns a copy, because the generator hands out the same review objects again: adding to them
 * directly would count earlier votes twice.
 */
const withVotes = (review: Review): Review => {
  const cast = votes.current.get(review.id)
  return {
    ...review,
    totalPositiveFeedbackCount: review.totalPositiveFeedbackCount + (cast?.POSITIVE ?? 0),
    totalNegativeFeedbackCount: review.totalNegativeFeedbackCount + (cast?.NEGATIVE ?? 0),
  }
}

const reviewsFor = (product: Product | undefined, site: Site) =>
  product ? reviewsOf(product, site).map(withVotes) : []

function reviewCalled(id: string, site: Site) {
  // Review ids are the product id, a hyphen and a number, so "123-7" belongs to product "123".
  // Product ids must therefore contain no hyphen.
  const [productId] = id.split('-')
  const review = reviewsFor(firstSizeOf(site, productId), site).find((one) => one.id === id)
  if (!review) throw notFound('This review')
  return review
}

/**
 * A filter without stars, such as ALL or an unknown name, lets every review through.
 */
const hasStars = (filter: string) => {
  const stars = filters[filter]?.stars
  return ({ rating }: Review) => !stars || rating === stars
}

/** Records which shopper has reviewed which product. */
const reviewed = seeded(() => new Set<string>())

export const reviews = {
  reviews: ({ productId, limit, offset, ...wanted }: Wanted, { site }) => {
    const say = inLanguageOf(site)
    const sort = wanted.sort ?? 'HELPFULNESS_DESCENDING'
    const filter = wanted.filter ?? 'ALL'
    // An absent search becomes an empty text, which every review contains.
    const search = wanted.search?.trim().toLowerCase() ?? ''
    const all = reviewsFor(firstSizeOf(site, productId), site)
    // Holds the matches before the filter on stars. The filter options are based on it, so
    // choosing 5 stars does not make the other choices disappear. An empty list of ids means no
    // restriction.
    const found = all.filter(
      ({ id, title, reviewText }) =>
        `${title ?? ''} ${reviewText ?? ''}`.toLowerCase().includes(search) &&
        (!wanted.reviewsIds?.length || wanted.reviewsIds.includes(id)),
    )
    // The filter returns a new array, so sorting leaves `found` in its own order.
    const shown = found.filter(hasStars(filter)).sort(sorts[sort]?.compare)
    // Counts over all reviews, so the statistics stay the same while the shopper searches or
    // filters.
    const count = (stars: number) => all.filter(({ rating }) => rating === stars).length
    // The id is derived from the site and all arguments, so another page or sort order gets an id
    // of its own.
    return {
      id: numberFor(JSON.stringify([site.id, productId, limit, offset, wanted]), 12),
      limit,
      totalResults: shown.length,
      entries: shown.slice(offset, offset + limit),
      statistics: {
        id: `${productId}-statistics`,
        numberOfReviews: all.length,
        ratingDistribution: { one: count(1), two: count(2), three: count(3), four: count(4), five: count(5) },
      },
      currentSort: sort,
      currentFilter: filter,
      availableSortOptions: Object.entries(sorts).map(([id, { label }]) => ({ id, label: say(label) })),
      // A filter without reviews is left out: the shopper would get an empty list and no filter to change.
      availableFilterOptions: Object.entries(filters)
        .filter(([id]) => id === 'ALL' || found.some(hasStars(id)))
        .map(([id, { label }]) => ({ id, label: say(label) })),
    }
  },

  prosAndCons: ({ productId }: { productId: string }, { site }) => {
    const product = firstSizeOf(site, productId)
    return product && prosAndConsOf(product, site)
  },

  reviewSubmit: (
    { input }: { input?: { productId?: string; rating?: number; deviceFingerprint?: string } },
    { site, shopper, session },
  ) => {
    // Comes first, so a missing input is refused here as an unknown product.
    if (!firstSizeOf(site, input?.productId)) throw new GraphQLError('error_unknown_product')
    if (!input?.rating || input.rating > 5) throw new GraphQLError('error_rating')
    // A signed-in shopper is recognised on any device; otherwise the fingerprint counts, and the
    // session only when there is none.
    const review = `${input.productId} by ${shopper?.id ?? input.deviceFingerprint ?? session.id}`
    if (reviewed.current.has(review)) throw new GraphQLError('ERROR_DUPLICATE_SUBMISSION')
    reviewed.current.add(review)
    return true
  },

  reviewVoteHelpfulness: (
    { reviewId, vote }: { reviewId: string; vote: 'POSITIVE' | 'NEGATIVE' },
    { site },
  ) => {
    // Looks the review up first, so that an unknown id throws before a vote is stored.
    const { id } = reviewCalled(reviewId, site)
    const cast = votes.current.get(id) ?? { POSITIVE: 0, NEGATIVE: 0 }
    votes.current.set(id, { ...cast, [vote]: cast[vote] + 1 })
    // Reads the review again, because the counts of the first lookup lack the new vote.
    return reviewCalled(reviewId, site)
  },

  // Stores nothing: it returns the review unchanged, or throws if there is none.
  reviewReportReview: ({ reviewId }: { reviewId: string }, { site }) => reviewCalled(reviewId, site),
} satisfies Resolvers
