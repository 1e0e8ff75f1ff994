/*
 * Reports what shoppers do in the basket, from changing lines to starting the checkout. Small
 * factories bind an event name once and return a wrapped tracking function, so events with the
 * same parameters keep the same shape. Those custom events obey the analytics switch and also
 * count as conversions under their own names. Viewing the basket and beginning checkout instead
 * send their conversion separately.
 */
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import type { Maybe } from '@/utils/present'
import { AnalyticEvents, AppsFlyerEvents, ThirdPartyAnalytics } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackForThirdParty } from '../track'
import type { BasketItem } from './shopping'

// The standard shopping events go straight to the service, so they are sent even when analytics is switched off.

export const trackRemoveFromBasket = analyticsCall((value: number, items: BasketItem[]) =>
  firebaseAnalytics.logEvent('remove_from_cart', { currency: sharedRegionConfig.currency, value, items }),
)

/**
 * A missing name or value is sent as null, so both keys are present in the parameters. Because
 * `??` is used, a value of 0 stays 0.
 */
const trackLineWithValue = (event: string) =>
  analyticsCall((skuId: Maybe<string>, productName?: Maybe<string>, value?: Maybe<number>) =>
    trackEvent(event, { sku_id: skuId, product_name: productName ?? null, value: value ?? null }),
  )
export const trackTapSelectBasketItem = trackLineWithValue(AnalyticEvents.BASKET_SELECT_BASKET_ITEM)
export const trackTapSelectBasketRecommendation = trackLineWithValue(
  AnalyticEvents.BASKET_SELECT_BASKET_RECOMMENDATION,
)

/**
 * This differs from `trackLineWithValue` only in reporting `quantity` in place of `value`, so
 * choose the factory by the number the event needs.
 */
const trackLineWithQuantity = (event: string) =>
  analyticsCall((skuId: Maybe<string>, productName?: Maybe<string>, quantity?: Maybe<number>) =>
    trackEvent(event, { sku_id: skuId, product_name: productName ?? null, quantity: quantity ?? null }),
  )
export const trackTapEditBasketItem = trackLineWithQuantity(AnalyticEvents.BASKET_TAP_EDIT_BASKET_ITEM)
export const trackTapQuantityBasketItem = trackLineWithQuantity(AnalyticEvents.BASKET_TAP_QTY_BASKET_ITEM)
export const trackUpdateBasketItem = trackLineWithQuantity(AnalyticEvents.BASKET_UPDATE_BASKET_ITEM)

const trackCode = (event: string) => analyticsCall((coupon: string) => trackEvent(event, { coupon }))
export const trackTapVoucherCodeApply = trackCode(AnalyticEvents.BASKET_TAP_VOUCHER_CODE_APPLY)
export const trackVoucherCodeError = trackCode(AnalyticEvents.BASKET_VOUCHER_CODE_ERROR)
export const trackAddVoucherCode = analyticsCall(async (coupon: string) => {
  // The promise is kept and awaited last, so the attribution event starts without waiting for this
  // one. Awaiting here would skip attribution whenever the analytics service refuses the event.
  const sent = trackEvent(AnalyticEvents.BASKET_VOUCHER_CODE_APPLIED, { coupon })
  void trackAppsFlyerEvent(AppsFlyerEvents.REDEEMED_OFFER)
  await sent
})

/**
 * The inner function takes no parameters, so anything a press handler passes in is ignored and
 * never reaches the event.
 */
const trackAct = (event: string) => analyticsCall(() => trackEvent(event))
export const trackTapVoucherCodeField = trackAct(AnalyticEvents.BASKET_TAP_VOUCHER_CODE_FIELD)
export const trackExpandVoucherAccordion = trackAct(AnalyticEvents.BASKET_EXPAND_VOUCHER_ACCORDION)
export const trackShrinkVoucherAccordion = trackAct(AnalyticEvents.BASKET_SHRINK_VOUCHER_ACCORDION)
export const trackExpandOclAccordion = trackAct(AnalyticEvents.BASKET_EXPAND_OCL_ACCORDION)
export const trackShrinkOclAccordion = trackAct(AnalyticEvents.BASKET_SHRINK_OCL_ACCORDION)
export const trackTapOclCardField = trackAct(AnalyticEvents.BASKET_TAP_OCL_CARD_FIELD)
export const trackTapOclCardApply = trackAct(AnalyticEvents.BASKET_TAP_OCL_CARD_APPLY)
export const trackTapOclCardRemove = trackAct(AnalyticEvents.BASKET_TAP_OCL_CARD_REMOVE)
export const trackAddOclCard = trackAct(AnalyticEvents.BASKET_OCL_CARD_APPLIED)
export const trackOclCardError = trackAct(AnalyticEvents.BASKET_OCL_CARD_ERROR)
export const trackTapCall = trackAct(AnalyticEvents.BASKET_TAP_CALL_CUSTOMER_SERVICES)

export const trackViewBasket = analyticsCall(async () => {
  // No await is needed, because `trackForThirdParty` is itself an `analyticsCall`. If the
  // conversion fails, that is logged separately and the event below is still sent.
  trackForThirdParty(ThirdPartyAnalytics.VIEW_CART)
  await firebaseAnalytics.logEvent('view_cart', {})
})

export const trackBeginCheckout = analyticsCall(async () => {
  // Only production builds send this one, while the two calls below do not depend on the build or
  // the analytics switch.
  void trackAppsFlyerEvent(AppsFlyerEvents.BEGIN_CHECKOUT)
  trackForThirdParty(ThirdPartyAnalytics.BEGIN_CHECKOUT)
  await firebaseAnalytics.logEvent('begin_checkout', {})
})
