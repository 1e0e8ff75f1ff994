/** @jest-environment node */
import { productsIn } from '../assortment/products'
import type { SandboxRequest } from '../core/answers'
import { startAfresh } from '../core/seeded'
import { reviews } from './reviews'
import { sites } from '../regions/sites'

/**
 * Has a site but no shopper or session, so a submission in these tests needs a fingerprint to tell
 * who sent it.
 */
const request = { site: sites[0] } as SandboxRequest
const products = sites[0] ? [...productsIn(sites[0]).values()] : []

/**
 * The high limit puts all reviews on one page, so that sums over `entries` cover the whole
 * product; `wanted` can override it.
 */
const find = (productId: string, wanted: object = {}) =>
  reviews.reviews({ productId, limit: 5000, offset: 0, ...wanted }, request)

it('has as many reviews and mentions as each product states, with the same rating', () => {
  // Takes every twentieth product to keep the number of searches down.
  for (const { product, numberOfReviews, rating } of products.filter((_, i) => i % 20 === 0)) {
    const { entries } = find(product.id)
    const sum = entries.reduce((total, review) => total + review.rating, 0)
    // Rounds the average to one decimal, as in 4.27 to 4.3. Without reviews it expects null, which
    // also avoids dividing by 0.
    expect([entries.length, entries.length ? Math.round((10 * sum) / entries.length) / 10 : null]).toEqual([
      numberOfReviews ?? 0,
      rating,
    ])
    const { pros = [], cons = [] } = reviews.prosAndCons({ productId: product.id }, request) ?? {}
    for (const { feature, reviews: reviewsIds, mentions } of [...pros, ...cons])
      expect(find(product.id, { reviewsIds, search: feature }).totalResults).toBe(mentions)
  }
})

it('has products with no reviews, with exactly one page of them, and with one more than that', () => {
  const counts = new Set(products.map(({ numberOfReviews }) => numberOfReviews))
  // Leaves the counts that no product has, so a failure shows which are absent.
  expect([null, 30, 31].filter((count) => !counts.has(count))).toEqual([])
})

it('takes one review of a product from each shopper', () => {
  const productId = products[0]?.product.id
  const submit = (deviceFingerprint: string) =>
    reviews.reviewSubmit({ input: { productId, rating: 5, deviceFingerprint } }, request)
  expect(submit('one phone')).toBe(true)
  expect(() => submit('one phone')).toThrow('ERROR_DUPLICATE_SUBMISSION')
  expect(submit('another')).toBe(true)
  // Clears the remembered submissions, so the first phone may submit again.
  startAfresh()
  expect(submit('one phone')).toBe(true)
})
