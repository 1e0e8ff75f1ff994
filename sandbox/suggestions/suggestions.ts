import { brands } from '../assortment/brands'
import type { Product } from '../assortment/products'
import { pathOf, trails, trailTo, type Trail } from '../assortment/range'
import { productsOf } from '../assortment/selections'
import { inLanguageOf } from '../core/words'
import { numberFor } from '../core/chance'
import type { Resolvers } from '../core/graphql'
import { oneOfEach } from '../core/oneOfEach'
import { articlesOf } from '../content/leafline'
import { findSkus, fitOf, wordsOf } from '../search/terms'

/** The largest number of suggestions of each kind. */
const MOST = 5

/** Returns the best matches, one per kind. Items with equal scores keep their order. */
const best = <T>(list: T[], fit: (item: T) => number, kindOf: (item: T) => unknown = (item) => item) =>
  oneOfEach(
    list
      .map((item) => ({ item, fit: fit(item) }))
      .filter((found) => found.fit > 0)
      .sort((a, b) => b.fit - a.fit)
      .map(({ item }) => item),
    kindOf,
  ).slice(0, MOST)

const namesOf = (trail?: Trail) => trail?.at(-1)?.name.flatMap(wordsOf) ?? []

/** Sizes and flavours of one line share a row. */
const lineOf = ({ product }: Product) => product.id

export const suggestions = {
  searchSuggestions: ({ term }: { term: string }, { site }) => {
    const say = inLanguageOf(site)
    // While "green tea" is being typed, a last word of one or two letters is ignored if it finds nothing.
    const begun = term.replace(/(\S\s+)\S{1,2}$/, '$1')
    const query = findSkus(term).size ? term : begun
    const skus = findSkus(query)
    const fit = fitOf(query)
    return {
      id: `${site.id} ${term}`,
      categories: best(trails, (trail) => fit([namesOf(trail)])).map((trail) => ({
        id: pathOf(trail),
        name: say(trail.at(-1)?.name ?? ['', '']),
        slug: trail.at(-1)?.slug,
        path: pathOf(trail),
        type: 'CATEGORY',
      })),
      brands: best(Object.entries(brands), ([, { name }]) => fit([wordsOf(name)])).map(
        ([slug, { name }]) => ({
          id: numberFor(slug, 4),
          name,
          slug,
          type: 'BRAND',
        }),
      ),
      products: best(productsOf(site), ({ id }) => skus.get(id) ?? 0, lineOf).map((product) => ({
        id: product.id,
        name: product.name,
        productId: product.product.id,
        images: product.images[0] ?? [],
        type: 'PRODUCT',
      })),
      content: best(articlesOf(site), ({ title, category }) =>
        fit([namesOf(trailTo(category)), wordsOf(title)]),
      ).map(({ id, title, link }) => ({ id, name: title, slug: link, type: 'CONTENT' })),
    }
  },
} satisfies Resolvers
