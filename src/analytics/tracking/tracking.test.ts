import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { fakeBackend } from '@/testing/fakeBackend'
import * as configuration from '@/utils/buildConfiguration'
import { trackViewProduct } from './browse'
import {
  trackTapAppExclusive,
  trackTapArticleSlide,
  trackTapCategoryCard,
  trackTapPromotionalBanner,
} from './home'
import { trackAddToBasket, trackAddToWishlist, trackSelectProduct } from './shopping'

const build = (isEnabled: boolean) => {
  jest.spyOn(configuration, 'isTesting').mockReturnValue(false)
  jest.spyOn(configuration, 'isProduction').mockReturnValue(true)
  jest.spyOn(configuration, 'getAnalyticsEnabled').mockReturnValue(isEnabled)
}
beforeEach(() => build(true))

it('reports added products to each analytics service in the format that it expects', async () => {
  const { told } = fakeBackend()
  const balm = { item_id: '1', item_name: 'Balm', item_brand: null, quantity: 2, price: 4.99 }
  const soap = { item_id: '2', item_name: 'Soap', item_brand: 'Fern', quantity: 1, price: 2 }
  await trackAddToBasket({ items: [balm, soap], listIndex: 3, itemCoupon: 'C1' })
  const { item_brand: _, ...plainBalm } = balm
  const common = { item_list_index: 4, item_coupon: 'C1' }
  expect(await told()).toEqual([
    ['appsflyer logEvent', 'af_add_to_cart', { items: [{ ...balm, item_brand: '' }, soap] }],
    ['firebase logEvent', 'add_to_cart', { items: [plainBalm, soap] }],
    ['firebase logEvent', 'add_to_cart_custom', { ...plainBalm, ...common }],
    ['firebase logEvent', 'add_to_cart_custom', { ...soap, ...common }],
  ])
})

it('reports a free product without a value, and list positions that start at one', async () => {
  const { told } = fakeBackend()
  const analytics = { listId: 'plp', listName: 'PLP', listIndex: 2 }
  await trackViewProduct({ product: { id: '1', name: 'Sample', finalPrice: 0 }, analytics })
  const item = { item_id: '1', item_name: 'Sample', item_list_id: 'plp', item_list_name: 'PLP', price: 0 }
  expect((await told()).slice(1)).toEqual([
    ['firebase logEvent', 'view_item', { items: [item] }],
    ['firebase logEvent', 'view_item_custom', { ...item, item_list_index: 3 }],
  ])
})

it("reports prices in the current site's currency", async () => {
  const { told } = fakeBackend()
  sharedRegionConfig.setConfig({ currency: 'EUR' })
  await trackAddToWishlist('1', 'Balm', 5)
  expect(JSON.stringify(await told()).match(/"\w*currency":"\w+"/g)).toEqual([
    '"af_currency":"EUR"',
    '"currency":"EUR"',
  ])
})

it('sends product clicks even with analytics off, but not if reporting the selection failed', async () => {
  build(false)
  const { told } = fakeBackend()
  await trackSelectProduct('PLP', 'plp', '1', 'Balm', 'Fern', 5)
  const names = async () => (await told()).map(([, name]) => name)
  expect(await names()).toEqual(['select_item', 'product_click'])
  jest.spyOn(firebaseAnalytics, 'logEvent').mockRejectedValueOnce(new Error('Refused'))
  await expect(trackSelectProduct('PLP', 'plp', '1', 'Balm', 'Fern', 5)).rejects.toThrow('Refused')
  expect((await names()).slice(2)).toEqual(['Failed analytics call'])
})

it.each<[name: string, track: () => Promise<void>, params: object]>([
  [
    'tap_article_slide',
    () => trackTapArticleSlide('Sleep', 1),
    { slide_name: 'Sleep', index: 1, slide_text: null },
  ],
  ['tap_category_card', () => trackTapCategoryCard('Tea', 2), { category_name: 'Tea', index: 2 }],
  ['tap_promotional_banner', () => trackTapPromotionalBanner('Spring'), { promotion_name: 'Spring' }],
  [
    'app_exclusive_tap',
    () => trackTapAppExclusive('shop/tea', 0, 'Tea'),
    { index: 0, link: 'shop/tea', slide_title: 'Tea' },
  ],
])('reports a press on a home page as %s', async (name, track, params) => {
  const { told } = fakeBackend()
  await track()
  expect(await told()).toEqual([['firebase logEvent', name, params]])
})
