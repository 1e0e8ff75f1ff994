import { withoutValue, withValue } from './filterChoice'

const brand = { __typename: 'SelectedFilter', name: 'Brand', id: 'brand', values: ['fern'] }
const price = { __typename: 'SelectedFilter', name: 'Price', id: 'price', values: ['1', '2'] }

/** Formats filter groups as "brand:fern price:1,2". */
const written = (groups: { id?: string | null; values?: unknown[] | null }[]) =>
  groups.map(({ id, values }) => `${id}:${values?.join()}`).join(' ')

it.each([
  ['a first value', withValue([], 'Price', 'price', '1'), 'price:1'],
  ['a new group', withValue([brand], 'Price', 'price', '1'), 'brand:fern price:1'],
  [
    'one more in a group, which goes to the end',
    withValue([brand, price], 'Brand', 'brand', 'ash'),
    'price:1,2 brand:fern,ash',
  ],
  ['a value less, in place', withoutValue([price, brand], 'Price', '1'), 'price:2 brand:fern'],
  ['the last value of a group', withoutValue([brand, price], 'Brand', 'fern'), 'price:1,2'],
  ['what is not there', withoutValue([brand], 'Price', '1'), 'brand:fern'],
])('makes the list that is sent: %s', (_, groups, list) => {
  expect(written(groups)).toBe(list)
  // The backend refuses an input with a field that it does not know.
  expect(groups.filter((group) => '__typename' in group)).toEqual([])
})
