import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import type { Maybe } from '@/utils/present'
import { AnalyticEvents, AppsFlyerEvents, ThirdPartyAnalytics } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackForThirdParty } from '../track'

export const trackBeginSearch = analyticsCall(async (term: string) => {
  void trackAppsFlyerEvent(AppsFlyerEvents.SEARCH, { af_search_string: term })
  trackForThirdParty(ThirdPartyAnalytics.SEARCH)
  await firebaseAnalytics.logEvent('search', { search_term: term })
})

export const trackQuickAdd = analyticsCall(
  (
    itemListName: string,
    itemListId: string,
    skuId: string,
    productName?: Maybe<string>,
    quantity?: Maybe<number>,
    listIndex: number = 0,
  ) =>
    trackEvent(AnalyticEvents.QUICK_ADD, {
      sku_id: skuId,
      product_name: productName ?? null,
      quantity: quantity ?? 1,
      item_list_name: itemListName,
      item_list_id: itemListId,
      item_list_index: listIndex + 1,
    }),
)

export type BasketItem = {
  item_id: string
  item_name?: Maybe<string>
  item_brand?: Maybe<string>
  item_variant?: Maybe<string>
  item_list_id?: Maybe<string>
  item_list_name?: Maybe<string>
  quantity?: Maybe<number>
  price?: Maybe<number>
}

const withoutGaps = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined && value !== null))

type AddToBasket = { items: BasketItem[]; listIndex: number; itemCoupon?: Maybe<string> }

export const trackAddToBasket = analyticsCall(async ({ items, listIndex, itemCoupon }: AddToBasket) => {
  void trackAppsFlyerEvent(AppsFlyerEvents.ADD_TO_CART, {
    items: items.map((item) => ({ ...item, item_brand: item.item_brand ?? '' })),
  })
  trackForThirdParty(ThirdPartyAnalytics.ADD_TO_CART)
  const known = items.map(withoutGaps)
  await firebaseAnalytics.logEvent('add_to_cart', { items: known })
  const common = { item_list_index: listIndex + 1, item_coupon: itemCoupon }
  await Promise.all(known.map((item) => trackEvent(AnalyticEvents.BASKET_ADD_ITEM, { ...item, ...common })))
})

export const trackAddToWishlist = analyticsCall(
  async (skuId: string, itemName: Maybe<string>, price: Maybe<number>) => {
    const { currency } = sharedRegionConfig
    void trackAppsFlyerEvent(AppsFlyerEvents.ADD_TO_WISHLIST, {
      af_price: price,
      af_content_id: skuId,
      af_currency: currency,
    })
    trackForThirdParty(ThirdPartyAnalytics.ADD_TO_WISHLIST)
    await firebaseAnalytics.logEvent('add_to_wishlist', {
      currency,
      items: [{ item_id: skuId, item_name: itemName, price }],
      value: price,
    })
  },
)

export const trackRemoveFromWishlist = analyticsCall(
  (skuId: string, productName?: Maybe<string>, finalPrice?: Maybe<number>) =>
    trackEvent(AnalyticEvents.SHARED_REMOVE_FROM_WISHLIST, {
      sku_id: skuId,
      product_name: productName ?? null,
      final_price: finalPrice ?? null,
    }),
)

export const trackSelectProduct = analyticsCall(
  async (
    itemListName: string,
    itemListId: string,
    itemId: string,
    itemName: Maybe<string>,
    itemBrand: Maybe<string>,
    price: Maybe<number>,
    listIndex: number = 0,
  ) => {
    const item = { item_id: itemId, item_name: itemName, item_brand: itemBrand, price }
    const list = { item_list_id: itemListId, item_list_name: itemListName }
    trackForThirdParty(ThirdPartyAnalytics.SELECT_ITEM)
    await firebaseAnalytics.logEvent('select_item', { items: [item], ...list, content_type: 'product' })
    // This bypasses `trackEvent`, so that it is sent even when analytics is switched off.
    await firebaseAnalytics.logEvent(AnalyticEvents.BROWSE_SELECT_ITEM, {
      ...item,
      ...list,
      item_list_index: listIndex + 1,
    })
  },
)
