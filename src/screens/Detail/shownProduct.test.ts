/*
 * Checks how shownProduct merges the data of the previous page with the loaded answer, and which
 * keys bannerRules gives for an unknown product. Both are plain functions, so nothing is rendered.
 * The merge is tested as a table, in which each row holds a title, the passed data, the answer and
 * the expected part of the result.
 */
import type { ProductData } from '@/navigation/service/routeParams'
import { matchPaths } from '@/utils/globalData'
import { bannerRules, shownProduct, type LoadedProduct, type ShownProduct } from './shownProduct'

/**
 * Most rows start from this tile. Its id decides whether the merge may use it: an answer for
 * 'small' is completed with it, an answer for 'large' is not.
 */
const passed: ProductData = {
  id: 'small',
  name: 'Tea',
  finalPrice: 4,
  listPrice: 5,
  points: 16,
  isSubscribable: true,
  promotions: [{ text: '3 for 2' }],
  images: [[{ address: 'tile' }], [{ address: 'front' }]],
}
/**
 * The cast lets a row name only the fields that it is about. The others read as undefined, which
 * the merge treats as missing.
 */
const loaded = (fields: object) => fields as LoadedProduct

// The price decides where its companions come from. In the second row the loaded price is null, so
// 4, 5 and 16 points all come from the tile, although the name is the loaded one. In the third row
// the loaded price is 5, so the null list price stays null and does not become the tile's 5.
it.each<[string, ProductData, LoadedProduct | undefined, Partial<ShownProduct>]>([
  [
    'the data of the previous page until the answer arrives',
    passed,
    undefined,
    { name: 'Tea', finalPrice: 4, listPrice: 5 },
  ],
  [
    'the loaded data, completed with that of the previous page',
    passed,
    loaded({ id: 'small', name: 'Green tea', finalPrice: null }),
    { name: 'Green tea', finalPrice: 4, listPrice: 5, points: 16, isSubscribable: true },
  ],
  [
    'neither the former price nor the offers of the previous page beside a loaded price',
    { ...passed, stockPromotionThreshold: { key: 'few' } },
    loaded({ id: 'small', finalPrice: 5, listPrice: null, points: 20, promotions: null }),
    {
      finalPrice: 5,
      listPrice: null,
      points: 20,
      promotions: [],
      stockPromotionThreshold: { key: undefined },
    },
  ],
  [
    'no data of the previous page for another variant',
    passed,
    loaded({ id: 'large', name: 'Tea', finalPrice: 9, listPrice: null, promotions: null }),
    {
      finalPrice: 9,
      listPrice: null,
      points: undefined,
      isSubscribable: false,
      promotions: [],
      images: [],
    },
  ],
  [
    'all known data if the previous page named no variant',
    { name: 'Tea', finalPrice: 4 },
    loaded({ id: 'small', finalPrice: null }),
    { skuId: 'small', finalPrice: 4 },
  ],
  [
    'the offers of the previous page, with the links from the answer',
    passed,
    loaded({ id: 'small', promotions: [{ text: 'Half price', slug: 'offer' }] }),
    { promotions: [{ text: '3 for 2', slug: 'offer' }] },
  ],
  [
    'no offers if the previous page had none',
    { ...passed, promotions: [] },
    loaded({ id: 'small', promotions: [{ text: 'Half price', slug: 'offer' }] }),
    { promotions: [] },
  ],
  [
    'no offers if the answer holds them in a wrong form',
    { id: 'small' },
    loaded({ id: 'small', promotions: 5 as never }),
    { promotions: [] },
  ],
  [
    'no pictures if the answer has an empty list of them',
    passed,
    loaded({ id: 'small', images: [] }),
    { images: [] },
  ],
  [
    'several sizes of a picture as one picture',
    { images: [{ address: 'low' }, { address: 'high' }] as unknown as ProductData['images'] },
    undefined,
    { images: [[{ address: 'low' }, { address: 'high' }]] },
  ],
])('shows %s', (_, from, answer, expected) => {
  // Only the listed keys are compared, so a row says nothing about the rest. Arrays must agree in
  // length, however, so an expected empty list really means no entries.
  expect(shownProduct(from, answer)).toMatchObject(expected)
})

it('gives a page that knows nothing of its product yet no banner of other pages', () => {
  // Brand, category and SKU are all missing here, yet each still yields an entry. The list
  // therefore has three entries, and none of them fits the pattern.
  expect(matchPaths(bannerRules({}, undefined), { inclusions: ['^herbal-tea$'] })).toBe(false)
})
