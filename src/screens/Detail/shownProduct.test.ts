import type { ProductData } from '@/navigation/service/routeParams'
import { shownProduct, type LoadedProduct, type ShownProduct } from './shownProduct'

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
const loaded = (fields: object) => fields as LoadedProduct

it.each<[string, ProductData, LoadedProduct | undefined, Partial<ShownProduct>]>([
  ['what was passed, before any answer', passed, undefined, { name: 'Tea', finalPrice: 4, listPrice: 5 }],
  [
    'what was loaded, and for want of it what was passed',
    passed,
    loaded({ id: 'small', name: 'Green tea', finalPrice: 3, listPrice: 0, points: null }),
    { name: 'Green tea', finalPrice: 3, listPrice: 5, points: 16, isSubscribable: true },
  ],
  [
    'nothing that was passed for another variant',
    passed,
    loaded({ id: 'large', name: 'Tea', finalPrice: 9, listPrice: null, promotions: null }),
    {
      finalPrice: 9,
      listPrice: undefined,
      points: undefined,
      isSubscribable: false,
      promotions: [],
      images: [],
    },
  ],
  [
    'all that is known, where no variant was passed',
    { name: 'Tea', finalPrice: 4 },
    loaded({ id: 'small', finalPrice: null }),
    { skuId: 'small', finalPrice: 4 },
  ],
  [
    'the offers of the list that the shopper comes from, with links that only the answer has',
    passed,
    loaded({ id: 'small', promotions: [{ text: 'Half price', slug: 'offer' }] }),
    { promotions: [{ text: '3 for 2', slug: 'offer' }] },
  ],
  [
    'no offer where the list had none',
    { ...passed, promotions: [] },
    loaded({ id: 'small', promotions: [{ text: 'Half price', slug: 'offer' }] }),
    { promotions: [] },
  ],
  [
    'no offers, where the answer holds no list of them',
    { id: 'small' },
    loaded({ id: 'small', promotions: 5 as never }),
    { promotions: [] },
  ],
  ['an empty list of pictures as it is', passed, loaded({ id: 'small', images: [] }), { images: [] }],
  [
    'renditions as one picture',
    { images: [{ address: 'low' }, { address: 'high' }] as unknown as ProductData['images'] },
    undefined,
    { images: [[{ address: 'low' }, { address: 'high' }]] },
  ],
])('shows %s', (_, from, answer, expected) => {
  expect(shownProduct(from, answer)).toMatchObject(expected)
})
