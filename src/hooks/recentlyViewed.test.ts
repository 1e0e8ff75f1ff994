import { recentlyViewedProductsVar } from '@/backend/localState'
import { get, save } from '@/platform/asyncStore'
import { addToRecentlyViewed } from './recentlyViewed'

const settled = () => new Promise((resolve) => setTimeout(resolve, 10))

it.each([
  ['the first', null, ['a'], ['a']],
  ['two pages that open at once', '["c"]', ['a', 'b'], ['b', 'a', 'c']],
  ['one that is listed', '["a","b","c"]', ['b'], ['b', 'a', 'c']],
  ['an eleventh', JSON.stringify([...'0123456789']), ['a'], ['a', ...'012345678']],
  ['one after a text that is no list', '{"a":1}', ['a'], ['a']],
])('remembers %s', async (_, stored, opened, expected) => {
  await save('recently-viewed', stored ?? '')
  opened.forEach((skuId) => addToRecentlyViewed(skuId, 'GB'))
  await settled()
  expect(recentlyViewedProductsVar()).toEqual(expected)
  expect(JSON.parse((await get('recently-viewed')) ?? '')).toEqual(expected)
})
