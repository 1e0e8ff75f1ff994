/*
 * Checks moving and filtering, including indexes outside the list and checks that end out of
 * order.
 */
import { asyncFilter, moveItemAtIndex, moveItemToIndex } from './arrays'

/**
 * Frozen, so a function that tried to change its input would throw.
 */
const list = Object.freeze(['a', 'b', 'c'])

it.each([
  [0, 2, 'bca'],
  [2, 0, 'cab'],
  [1, 3, 'abc'],
  [-1, 0, 'abc'],
])('moves the item at %i to %i', (from, to, expected) => {
  expect(moveItemAtIndex(list, from, to).join('')).toBe(expected)
})

it('moves nothing for an item that is not there', () => {
  expect(moveItemToIndex(list, 'x', 0)).toBe(list)
})

it('keeps the order of the list, whichever check ends first', async () => {
  const finish = new Map<string, (isKept: boolean) => void>()
  const kept = asyncFilter(list, (item) => new Promise((resolve) => finish.set(item, resolve)))
  // `finish` is already full here because `asyncFilter` starts all checks before it first waits.
  for (const item of ['c', 'b', 'a']) finish.get(item)?.(item !== 'b')
  expect(await kept).toEqual(['a', 'c'])
})
