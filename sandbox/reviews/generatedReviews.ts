/*
 * Makes up the reviews of a product from its rating, its number of reviews and the features listed
 * for its use. The stars are settled first, for all reviews together, and then each review gets
 * its text, title, name and counts from draws keyed by its id. Pros and cons are worked out
 * separately but name the reviews by the same ids, so the sentences about a feature land in
 * exactly the reviews listed for it. Finished lists are kept per site and product.
 */
import type { Product } from '../assortment/products'
import { texts } from '../assortment/texts'
import { inLanguageOf, type Words } from '../core/words'
import { chance, chosen } from '../core/chance'
import { timeFromNow } from '../core/days'
import type { Site } from '../regions/sites'
import { complaint, nicknames, opinions, praise, remarks, titles } from './phrases'

/** Lists the features that reviewers mention, each less often than the one before, with the reviews that do. */
const mentioned = (features: Words[], { product, numberOfReviews }: Product, share: number, site: Site) =>
  features.flatMap((feature, i) => {
    // With 200 reviews and a share of 0.5, the first three features get 40, 20 and 13 mentions. A
    // feature that rounds down to 0 is left out.
    const mentions = Math.floor((Math.min(numberOfReviews ?? 0, 80) * share) / (i + 1))
    // Numbers start at 1, as in `write`. The first feature takes reviews 1, 3, 5 and so on, the
    // second 1, 4, 7. With a share above 0.5 the first could run past the last review.
    const reviews = Array.from({ length: mentions }, (_, n) => `${product.id}-${n * (i + 2) + 1}`)
    return mentions ? [{ feature: inLanguageOf(site)(feature), mentions, reviews }] : []
  })

export const prosAndConsOf = (product: Product, site: Site) => ({
  pros: mentioned(texts[product.use].pros, product, 0.5, site),
  cons: mentioned(texts[product.use].cons, product, 0.15, site),
})

/** Returns the stars of each review, so that their average is the product's rating. */
function starsOf({ product, numberOfReviews, rating }: Product) {
  const stars = Array.from({ length: numberOfReviews ?? 0 }, (_, i) =>
    chosen([5, 5, 5, 5, 4, 4, 4, 3, 2, 1], `stars ${product.id}-${i}`),
  )
  // The stars to add, or to take away if negative. Ten reviews that drew 38 stars for a rating of
  // 4.2 miss 4. Without reviews this is 0, so the loop never divides by a length of 0.
  let missing = Math.round((rating ?? 0) * stars.length) - stars.reduce((sum, one) => sum + one, 0)
  // Stepping by a prime number visits every review, in a scattered order.
  for (let i = 0; missing; i = (i + 7919) % stars.length) {
    const next = (stars[i] ?? 0) + Math.sign(missing)
    // Keeps every review within 1 to 5 stars; what is missing stays the same and the next review
    // is tried.
    if (next < 1 || next > 5) continue
    stars[i] = next
    missing -= Math.sign(missing)
  }
  return stars
}

function reviewOf(id: string, stars: number, mentions: Words[], site: Site) {
  const say = inLanguageOf(site)
  const by = (share: number, what: string) => chance(`${what} ${id}`) < share
  const opinion = chosen(opinions[stars] ?? remarks, `opinion ${id}`)
  const sentences = [opinion, ...mentions, ...(by(0.5, 'remark') ? [chosen(remarks, `which ${id}`)] : [])]
  // Squaring favours recent days: a draw of 0.5 gives 226 days ago, not 451.
  const daysAgo = 1 + Math.floor(900 * chance(`day ${id}`) ** 2)
  // A review that mentions a feature must have a text, or searching for that feature would find
  // fewer reviews than its mentions state.
  return {
    id,
    rating: stars,
    submissionTime: timeFromNow(-daysAgo, 24 * chance(`minute ${id}`), site),
    reviewText: mentions.length || by(0.92, 'text') ? sentences.map(say).join(' ') : null,
    title: by(0.88, 'title') ? say(chosen(titles[stars] ?? remarks, `title ${id}`)) : null,
    userNickname: by(0.9, 'named') ? chosen(nicknames, `nickname ${id}`) : null,
    totalPositiveFeedbackCount: Math.floor(40 * chance(`useful ${id}`) ** 4),
    totalNegativeFeedbackCount: Math.floor(8 * chance(`not useful ${id}`) ** 4),
  }
}

export type Review = ReturnType<typeof reviewOf>

function write(product: Product, site: Site) {
  const { pros, cons } = prosAndConsOf(product, site)
  const mentionsIn = (id: string) =>
    [
      { features: pros, sentence: praise },
      { features: cons, sentence: complaint },
    ].flatMap(({ features, sentence }) =>
      features
        .filter(({ reviews }) => reviews.includes(id))
        .map(({ feature }) => sentence(feature.toLowerCase())),
    )
  return starsOf(product).map((stars, i) => {
    const id = `${product.product.id}-${i + 1}`
    return reviewOf(id, stars, mentionsIn(id), site)
  })
}

const written = new Map<string, Review[]>()

/** Makes up as many reviews as the product reports, in the site's language. */
export function reviewsOf(product: Product, site: Site): Review[] {
  // The site is part of the key because the texts are in its language.
  const key = `${site.id} ${product.product.id}`
  const reviews = written.get(key) ?? write(product, site)
  written.set(key, reviews)
  return reviews
}
