/** @jest-environment node */
import { sites, type Site } from '../regions/sites'
import { searchResults, type SearchInput } from './results'

/**
 * The empty slot skips the site with id 20, so britain is the site with id 10 and netherlands the
 * one with id 40.
 */
const [britain, , netherlands] = [10, 20, 40].map((id) => sites.find((site) => site.id === id) as Site)
const search = (input: SearchInput, site = britain as Site, page = 1) => searchResults(site, input, page, 30)

// An undefined pattern means that the search must find nothing. The other rows look only at the
// first product, and /./ accepts any name that is not empty, so the brand row proves just that
// something is found.
it.each([
  ['a name in either language', { query: 'thee' }, /tea/i],
  ['a brand', { query: 'larkmere' }, /./],
  ['a name without its accents', { query: 'PUREE' }, /purée/i],
  ['the plural of a word', { query: 'soaps' }, /soap/i],
  ['nothing for nonsense', { query: 'xyzzy' }, undefined],
  ['nothing in an unknown category', { categoryPath: 'nowhere' }, undefined],
])('finds %s', (_, input, name) => {
  const [first] = search(input).products
  if (name) expect(first?.name).toMatch(name)
  else expect(first).toBeUndefined()
})

it('shows for each filter value how many products it would leave', () => {
  const input = {
    categoryPath: 'vitamins-supplements',
    filters: [{ id: 'free_from', values: ['vegan', 'x'] }],
  }
  const { availableFilters, selectedFilters } = search(input, netherlands)
  expect(selectedFilters).toEqual([{ id: 'free_from', name: 'Vrij van', values: ['vegan'] }])
  for (const { id, values } of availableFilters) {
    for (const value of values) {
      // The value under test replaces whatever was selected in its own filter, while the other
      // filters stay. For a brand, "vegan" still applies; for another value of "free_from",
      // "vegan" is dropped first.
      const others = input.filters.filter((filter) => filter.id !== id)
      const { totalProducts } = search(
        { ...input, filters: [...others, { id, values: [value.id] }] },
        netherlands,
      )
      // The ids stand on both sides so that a failure shows which value has the wrong count.
      expect([id, value.id, value.count]).toEqual([id, value.id, totalProducts])
    }
  }
})

it('still names a filter that leaves nothing', () => {
  const { totalProducts, selectedFilters, availableFilters } = search({
    categoryPath: 'vitamins-supplements',
    filters: [{ id: 'brand', values: ['tresswood'] }],
  })
  expect([totalProducts, selectedFilters.length]).toEqual([0, 1])
  expect(availableFilters.find(({ id }) => id === 'brand')?.values).toContainEqual({
    id: 'tresswood',
    name: 'Tresswood',
    count: 0,
  })
})

it('has lists of one product and of one full page, and sorts longer ones without losing any', () => {
  expect(search({ productGroupPath: 'product-of-the-week' }).totalProducts).toBe(1)
  expect(search({ productGroupPath: 'thirty-favourites' }).totalProducts).toBe(30)
  const input = { categoryPath: 'vitamins-supplements' }
  for (const { value } of search(input).availableSortOptions) {
    // Three pages of 30 hold at most 90 products, which must cover the category. A product that a
    // sort repeats on two pages, or drops, makes the set of ids smaller than the total.
    const pages = [1, 2, 3].flatMap((page) => search({ ...input, sortBy: value }, britain, page).products)
    expect(new Set(pages.map(({ id }) => id)).size).toBe(search(input).totalProducts)
  }
})
