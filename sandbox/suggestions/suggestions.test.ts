/** @jest-environment node */
import { trailTo } from '../assortment/range'
import { productsOf } from '../assortment/selections'
import { brandsDirectory } from '../brandsDirectory/brandsDirectory'
import type { SandboxRequest } from '../core/answers'
import { siteOf } from '../regions/sites'
import { suggestions } from './suggestions'

/**
 * The resolver under test reads only `site` from its context, so the cast stands in for a whole
 * request.
 */
const on = (siteId: number) => ({ site: siteOf({ 'site-id': `${siteId}` }) }) as SandboxRequest
const named = (list: { name: string }[]) => list.map(({ name }) => name)

// The order of the names matters, as toEqual compares the lists item by item. Site 40 expects
// Dutch names, and its term in capitals shows that case is ignored.
it.each([
  [10, 'vitamin c', ['Vitamin C']],
  [10, 'green t', ['Green & Black Tea']],
  [40, 'THEE', ['Thee', 'Groene & zwarte thee']],
  [10, 'zzz', []],
])('suggests on site %s what matches "%s"', (siteId, term, categories) => {
  const found = suggestions.searchSuggestions({ term }, on(siteId))
  expect(named(found.categories)).toEqual(categories)
  // Products must appear exactly when categories are expected, so "zzz" must find neither.
  expect(found.products.length > 0).toBe(categories.length > 0)
})

it('suggests only categories, and lists only brands, that have products', () => {
  const { site } = on(10)
  // A product may have no brand, which puts undefined in the set.
  const sold = new Set<string | undefined>(productsOf(site).map(({ brand }) => brand?.slug))
  const listed = brandsDirectory.brandsDirectory().directory.flatMap(({ data }) => data)
  // Comparing the offenders with an empty list makes a failure show which brands they are.
  expect(listed.filter(({ slug }) => !sold.has(slug))).toEqual([])
  const { categories } = suggestions.searchSuggestions({ term: 'm' }, on(10))
  expect(categories.filter(({ path }) => !trailTo(path) || !productsOf(site, path).length)).toEqual([])
})
