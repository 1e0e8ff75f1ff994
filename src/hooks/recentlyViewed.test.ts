/*
 * Checks the stored list and the list held in memory against each other: every case seeds the
 * storage, adds products and expects the same order in both. The additions return nothing to
 * await, so the tests pause before they compare.
 */
import { recentlyViewedProductsVar } from '@/backend/localState'
import * as asyncStore from '@/platform/asyncStore'
import { addToRecentlyViewed } from './recentlyViewed'

/**
 * These are taken before the spy below replaces `get`, so the test's own reads still reach the
 * storage.
 */
const { get, save } = asyncStore
const settled = () => new Promise((resolve) => setTimeout(resolve, 10))

it.each([
  ['the first viewed product', null, ['a'], ['a']],
  ['both products whose pages open at once', '["c"]', ['a', 'b'], ['b', 'a', 'c']],
  ['a product only once when it is viewed again', '["a","b","c"]', ['b'], ['b', 'a', 'c']],
  ['only the ten latest products', JSON.stringify([...'0123456789']), ['a'], ['a', ...'012345678']],
  ['a product although the stored list is damaged', '{"a":1}', ['a'], ['a']],
])('remembers %s', async (_, stored, opened, expected) => {
  await save('recently-viewed', stored ?? '')
  opened.forEach((skuId) => addToRecentlyViewed(skuId, 'GB'))
  await settled()
  expect(recentlyViewedProductsVar()).toEqual(expected)
  expect(JSON.parse((await get('recently-viewed')) ?? '')).toEqual(expected)
})

it('leaves a list alone that cannot be read', async () => {
  await save('recently-viewed', '["a"]')
  // Only the first update's read fails, so "b" is dropped without a write and "c" still joins the
  // stored "a".
  jest.spyOn(asyncStore, 'get').mockRejectedValueOnce(new Error('Locked'))
  addToRecentlyViewed('b', 'GB')
  addToRecentlyViewed('c', 'GB')
  await settled()
  expect(JSON.parse((await get('recently-viewed')) ?? '')).toEqual(['c', 'a'])
})
