/*
 * Answers the queries for the quiz campaigns and for the categories that shoppers are drawn to. A
 * quiz request names a campaign and, depending on what else it carries, gets the landing page, a
 * question or the results. Nothing is remembered between requests: the app sends its position and
 * its answers along each time. The affinity queries describe categories by their trails, ranked by
 * sales for everybody or taken from the interests of one customer.
 */
import { pathOf, trails, trailTo, type Trail } from '../assortment/range'
import { productsOf } from '../assortment/selections'
import { inLanguageOf, type Words } from '../core/words'
import type { Resolvers } from '../core/graphql'
import { customerOf } from '../users/customers'
import { campaigns } from './campaigns'
import { landingPage, questionPage, resultsPage } from './pages'
import type { Site } from '../regions/sites'

/**
 * A GraphQL argument can be null or left out altogether, and the resolvers treat both alike.
 */
type Optional<T> = T | null | undefined

/**
 * The question number is text because the links made by linkTo carry it as text. The answers have
 * no checked shape here; resultsPage flattens them and ignores what it does not recognise.
 */
type PageWanted = {
  campaign: Optional<string>
  questionGroup: Optional<string>
  questionNumber: Optional<string>
  resultsKey: Optional<string>
  answers: unknown
}

/**
 * A level is the number of categories in a trail, so a minLevel and maxLevel of 2 keep only trails
 * of two.
 */
type TopWanted = Record<'count' | 'minLevel' | 'maxLevel', Optional<number>>

/** Measures a category's popularity by its sales. */
const popularityOf = (site: Site, slug: string) =>
  productsOf(site, slug).reduce((total, { sold }) => total + sold, 0)

/**
 * The key comes from the whole trail, while the slug and the name are those of its last category.
 */
const affinityTo = (trail: Trail, site: Site) => {
  const category = trail.at(-1)
  return {
    key: pathOf(trail),
    slug: category?.slug,
    name: category && inLanguageOf(site)(category.name),
  }
}

const journeys: Record<string, Words> = {
  'sleep-better': ['Sleeping better', 'Beter slapen'],
  'more-plants': ['Eating more plants', 'Meer planten eten'],
  'calm-skin': ['Calm skin', 'Een rustige huid'],
}

export const guidedSelling = {
  // The results key has to be tested first. The link past the last question carries both a results
  // key and a number, for instance 5 in a campaign of four steps, and a lookup of question "a-5"
  // would give null.
  guidedSelling: (wanted: PageWanted, { site }) => {
    const campaign = campaigns.get(wanted.campaign ?? '')
    if (!campaign) return null
    if (wanted.resultsKey) return resultsPage(campaign, wanted.answers, site)
    // Without a group the question comes from group "a". Text that is no number becomes NaN, which
    // matches no question and gives null.
    return wanted.questionNumber
      ? questionPage(campaign, wanted.questionGroup ?? 'a', Number(wanted.questionNumber), site)
      : landingPage(campaign, site)
  },

  // Gives the same results page as the query above, without needing a results key. The answers are
  // not stored.
  submitGuidedSellingResults: (wanted: Pick<PageWanted, 'campaign' | 'answers'>, { site }) => {
    const campaign = campaigns.get(wanted.campaign ?? '')
    return campaign ? resultsPage(campaign, wanted.answers, site) : null
  },

  // Works out the popularity once per trail, before sorting, as each one adds up the sales of all
  // products in the category. The sort works on a new array, so the shared list of trails keeps
  // its order.
  affinityTop: ({ count, minLevel, maxLevel }: TopWanted, { site }) => ({
    categories: trails
      .filter(({ length }) => length >= (minLevel ?? 1) && length <= (maxLevel ?? 3))
      .map((trail) => ({ trail, popularity: popularityOf(site, trail.at(-1)?.slug ?? '') }))
      .sort((a, b) => b.popularity - a.popularity)
      .slice(0, count ?? 10)
      .map(({ trail }) => affinityTo(trail, site)),
    journeys: Object.entries(journeys).map(([key, name]) => ({
      key,
      name: inLanguageOf(site)(name),
      slug: key,
      journeySlug: `wellness-hubs/${key}`,
    })),
  }),

  // Without a customer the whole answer is empty. With one, each interest keeps its place in the
  // list, even where its details are null.
  affinityUser: (_, { site, shopper }) => {
    const customer = customerOf(shopper)
    return (
      customer && {
        // A category that is no longer sold has no details.
        categories: customer.interests.map(([category, view]) => {
          const trail = trailTo(category)
          return trail ? { ...affinityTo(trail, site), view } : null
        }),
        preferences: customer.interests.length ? [{ key: 'vegan', items: [{ view: 6 }, { view: 2 }] }] : [],
      }
    )
  },
} satisfies Resolvers
