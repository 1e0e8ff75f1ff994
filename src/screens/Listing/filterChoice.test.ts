/*
 * Checks the selection that results from adding or removing a filter value, including the order of
 * its groups. The rows call the functions while the table is built, and the test compares their
 * results as short texts.
 */
import { withoutValue, withValue } from './filterChoice'

/**
 * Both groups carry __typename, as results from the backend do, so the cases that start with them
 * also show that it gets dropped.
 */
const brand = { __typename: 'SelectedFilter', name: 'Brand', id: 'brand', values: ['fern'] }
const price = { __typename: 'SelectedFilter', name: 'Price', id: 'price', values: ['1', '2'] }

/** Formats filter groups as "brand:fern price:1,2". */
const written = (groups: { id?: string | null; values?: unknown[] | null }[]) =>
  groups.map(({ id, values }) => `${id}:${values?.join()}`).join(' ')

// A group that loses its last value must vanish: "brand:" with nothing after it would fail the
// comparison.
it.each([
  ['the first value is added', withValue([], 'Price', 'price', '1'), 'price:1'],
  ['a value of a new group is added', withValue([brand], 'Price', 'price', '1'), 'brand:fern price:1'],
  [
    'a value is added to a group, which moves to the end',
    withValue([brand, price], 'Brand', 'brand', 'ash'),
    'price:1,2 brand:fern,ash',
  ],
  [
    'a value is removed from a group, which keeps its place',
    withoutValue([price, brand], 'Price', '1'),
    'price:2 brand:fern',
  ],
  ['the last value of a group is removed', withoutValue([brand, price], 'Brand', 'fern'), 'price:1,2'],
  ['a value that was not chosen is removed', withoutValue([brand], 'Price', '1'), 'brand:fern'],
])('sends the right filters after %s', (_, groups, list) => {
  expect(written(groups)).toBe(list)
  // The backend refuses an input with a field that it does not know.
  expect(groups.filter((group) => '__typename' in group)).toEqual([])
})
