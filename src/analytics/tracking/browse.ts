/*
 * Reports how shoppers search, filter and view products. Simple taps go through `trackEvent`,
 * which obeys the analytics switch and also records a conversion. List views, product views and
 * shares call the analytics service directly, so their standard events go out even when analytics
 * is off. Those functions start the other services without awaiting them, and await only the
 * analytics calls, whose failure the wrapper logs.
 */
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import type { Maybe } from '@/utils/present'
import { AnalyticEvents, AppsFlyerEvents, ThirdPartyAnalytics } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackForThirdParty } from '../track'

// Listings

export const trackTapRecentSearch = analyticsCall((query: string) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_RECENT_SEARCH, { query }),
)
export const trackTapSearchSuggestion = analyticsCall(
  (skuId: Maybe<string>, productName: Maybe<string>, type: Maybe<string>) =>
    trackEvent(AnalyticEvents.BROWSE_TAP_SEARCH_SUGGESTION, {
      sku_id: skuId,
      product_name: productName,
      type,
    }),
)
/** Tracks the shop's category cards. home.ts has a function of the same name for those of the home pages. */
export const trackTapCategoryCard = analyticsCall((categoryName: string, index: number) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_CATEGORY_CARD, { category_name: categoryName, index }),
)
export const trackTapSort = analyticsCall(() => trackEvent(AnalyticEvents.BROWSE_TAP_SORT))
export const trackSort = analyticsCall((option: string) => trackEvent(AnalyticEvents.BROWSE_SORT, { option }))
/**
 * `expanded` tells opening from closing, so one event name covers both directions. The product
 * page's accordions below follow the same pattern.
 */
export const trackTapFilter = analyticsCall((expanded: boolean) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_FILTERS, { expanded }),
)
export const trackTapClearFilter = analyticsCall(() => trackEvent(AnalyticEvents.BROWSE_TAP_CLEAR_FILTERS))
export const trackAddFilter = analyticsCall((filter: string) =>
  trackEvent(AnalyticEvents.BROWSE_ADD_FILTER, { filter }),
)
export const trackRemoveFilter = analyticsCall((filter: string) =>
  trackEvent(AnalyticEvents.BROWSE_REMOVE_FILTER, { filter }),
)
export const trackTapUpdateFilters = analyticsCall(() => trackEvent(AnalyticEvents.BROWSE_TAP_UPDATE_FILTERS))

/**
 * The keys already have the names the analytics service expects, so `trackViewPLPList` passes the
 * items on unchanged.
 */
type ListedItem = {
  item_id: string
  item_name?: Maybe<string>
  item_location_id?: string
  price?: Maybe<number>
}

export const trackViewPLPList = analyticsCall(async (items: ListedItem[]) => {
  // The attribution service gets the ids as one string, so items "12" and "34" become "12, 34".
  // The analytics service gets the full objects.
  void trackAppsFlyerEvent(AppsFlyerEvents.VIEW_ITEM_LIST, {
    af_content_list: items.map((item) => item.item_id).join(', '),
  })
  trackForThirdParty(ThirdPartyAnalytics.VIEW_ITEM_LIST)
  await firebaseAnalytics.logEvent('view_item_list', { items, item_list_name: 'PLP', item_list_id: 'plp' })
})

// Product page

type ViewedProduct = {
  product: Maybe<{
    id?: Maybe<string>
    name?: Maybe<string>
    finalPrice?: Maybe<number>
    brand?: Maybe<{ name?: Maybe<string> }>
    variants?: Maybe<readonly Maybe<{ name?: Maybe<string> }>[]>
  }>
  /**
   * `listIndex` counts from zero. It is reported only in the custom event, where it is raised by
   * one.
   */
  analytics: { listId: string; listName: string; listIndex: number }
}

/**
 * One product view is reported four ways: to attribution, as a conversion, as the standard
 * `view_item` event, and as a custom event that carries the position in the list.
 */
export const trackViewProduct = analyticsCall(async ({ product, analytics }: ViewedProduct) => {
  const { currency } = sharedRegionConfig
  // The empty object lets a null product through without throwing. The events are then sent with
  // the product's fields missing.
  const { id, name, finalPrice, brand, variants } = product ?? {}
  // Only the first variant is reported. The optional chaining yields undefined when the list is
  // missing or empty, or when its first entry is null.
  const variant = variants?.[0]?.name
  void trackAppsFlyerEvent(AppsFlyerEvents.VIEW_ITEM, {
    af_product_id: id,
    af_name: name ?? null,
    af_brand: brand?.name ?? null,
    af_variant: variant ?? null,
    af_price: finalPrice ?? null,
    af_currency: currency,
  })
  trackForThirdParty(ThirdPartyAnalytics.VIEW_ITEM)
  const item = {
    item_id: id,
    item_name: name,
    item_brand: brand?.name ?? undefined,
    item_variant: variant,
    item_list_id: analytics.listId,
    item_list_name: analytics.listName,
  }
  // The truthiness check leaves out `currency` and `value` for a missing price and also for 0. A
  // price of 12.5 gives `value: 12.5` with the currency, while a price of 0 appears only inside
  // the item.
  await firebaseAnalytics.logEvent('view_item', {
    items: [{ ...item, price: finalPrice ?? undefined }],
    ...(finalPrice ? { currency, value: finalPrice } : {}),
  })
  // This starts after the standard event has been accepted, so a rejection there skips it. The
  // fields are flat here instead of inside `items`, and the first product in a list, with index 0,
  // is reported as 1.
  await trackEvent(AnalyticEvents.BROWSE_VIEW_ITEM, {
    ...item,
    item_list_index: analytics.listIndex + 1,
    price: finalPrice,
  })
})

export const trackSelectVariant = analyticsCall((variantTitle: string, variant: string, skuId: string) =>
  trackEvent(AnalyticEvents.BROWSE_SELECT_VARIANT, { variant_title: variantTitle, variant, sku_id: skuId }),
)
export const trackTapBrand = analyticsCall((brandName: string) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_BRAND, { brand_name: brandName }),
)
export const trackTapPromotion = analyticsCall((promotionName: string) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_PROMOTION, { promotion_name: promotionName }),
)
export const trackTapDescription = analyticsCall((expanded: boolean) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_DESCRIPTION, { expanded }),
)
export const trackTapNutritionalInformation = analyticsCall((expanded: boolean) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_NUTRITIONAL_INFORMATION, { expanded }),
)
/**
 * The whole object is sent, so its property names are the parameter names. Adding a property would
 * add it to the event.
 */
export const trackTapPlantPoints = analyticsCall((tap: { expanded: boolean; component: string }) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_PLANT_POINTS, tap),
)
export const trackTapAdditionalInformation = analyticsCall((expanded: boolean) =>
  trackEvent(AnalyticEvents.BROWSE_TAP_ADDITIONAL_INFORMATION, { expanded }),
)
export const trackTapImageModal = analyticsCall(() => trackEvent(AnalyticEvents.BROWSE_TAP_IMAGE_MODAL))
export const trackSubscribe = analyticsCall((skuId: string, period: string, frequency: string) =>
  trackEvent(AnalyticEvents.BROWSE_SUBSCRIBE, { skuId, period, frequency }),
)
export const trackUnsubscribe = analyticsCall((skuId: string) =>
  trackEvent(AnalyticEvents.BROWSE_UNSUBSUBSCRIBE, { skuId }),
)

/**
 * The content type is fixed when the tracker is made, so the product and image trackers differ
 * only in that field. Callers pass just the item's id.
 */
const trackShare = (contentType: string) =>
  analyticsCall(async (itemId: string) => {
    trackForThirdParty(ThirdPartyAnalytics.SHARE)
    await firebaseAnalytics.logEvent('share', {
      content_type: contentType,
      item_id: itemId,
      method: 'standard',
    })
  })
export const trackTapShareProduct = trackShare('product')
export const trackTapShareProductImage = trackShare('image')
