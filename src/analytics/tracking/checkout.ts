/*
 * Reports the checkout from the delivery choice to the finished purchase. `itemsOf` and
 * `couponsOf` turn a basket into the items and coupon text that the payment and purchase trackers
 * accept. Those two trackers start attribution and conversions first, without awaiting them, and
 * then await the standard event, so its failure reaches the wrapper and is logged. The custom
 * events at the end go through `trackEvent` and stop when analytics is off.
 */
import type { NativeBasket } from '@/basket/basketState'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { majorToMinorUnits } from '@/regional/price'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { present, type Maybe } from '@/utils/present'
import { AnalyticEvents, AppsFlyerEvents, ThirdPartyAnalytics } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackForThirdParty } from '../track'
import type { BasketItem } from './shopping'

/** Lists the basket's items in the form that the shopping events take. */
export const itemsOf = (basket: NativeBasket | undefined): BasketItem[] =>
  present(basket?.items).map(({ id, name, total, quantity }) => ({
    item_id: id ?? '',
    item_name: name,
    price: total,
    quantity,
  }))

/**
 * A missing promotion becomes an empty array, which `flatMap` removes, so no stray comma appears.
 * Promotions "A", null and "B" give "A,B", with no space after the comma.
 */
export const couponsOf = (basket: NativeBasket | undefined): string =>
  present(basket?.promotions)
    .flatMap(({ promotion }) => promotion ?? [])
    .join()

// The standard shopping events go straight to the service, so they are sent even when analytics is switched off.

export const trackAddShippingInfo = analyticsCall(async (shippingTier: string) => {
  trackForThirdParty(ThirdPartyAnalytics.ADD_SHIPPING_INFO)
  await firebaseAnalytics.logEvent('add_shipping_info', { shipping_tier: shippingTier })
})

/**
 * The argument order differs from `trackPurchase`: here the value comes first and the items last.
 */
export const trackAddPaymentInfo = analyticsCall(
  async (value: Maybe<number>, coupon: string, paymentType: Maybe<string>, items: BasketItem[]) => {
    const { currency } = sharedRegionConfig
    // The attribution service has no event for this step, so it gets the purchase event without a value.
    void trackAppsFlyerEvent(AppsFlyerEvents.PURCHASE, { payment_type: paymentType })
    trackForThirdParty(ThirdPartyAnalytics.ADD_PAYMENT_INFO)
    await firebaseAnalytics.logEvent('add_payment_info', {
      currency,
      value,
      coupon,
      payment_type: paymentType,
      items,
    })
  },
)

export const trackPurchase = analyticsCall(
  async (
    items: BasketItem[],
    orderId: Maybe<string>,
    revenue: Maybe<number>,
    shipping: Maybe<number>,
    coupon: string,
  ) => {
    const { currency } = sharedRegionConfig
    // The order id fills both the order and the receipt field. Item ids are joined with a comma
    // and a space, unlike the coupons.
    void trackAppsFlyerEvent(AppsFlyerEvents.PURCHASE, {
      af_revenue: revenue,
      af_currency: currency,
      af_order_id: orderId,
      af_receipt_id: orderId,
      af_content_id: items.map(({ item_id }) => item_id).join(', '),
    })
    trackForThirdParty(ThirdPartyAnalytics.PURCHASE)
    // This second conversion carries the amount, while the one above only counts the purchase.
    // Optimizely reads `revenue` in minor units such as cents, so it is converted here, whereas
    // the other two services get the figure as passed in.
    trackForThirdParty(ThirdPartyAnalytics.PURCHASE_VALUE, { revenue: majorToMinorUnits(revenue) })
    await firebaseAnalytics.logEvent('purchase', {
      transaction_id: orderId,
      currency,
      items,
      value: revenue,
      shipping,
      coupon,
    })
  },
)

/** `shippingMethod` is "DELIVERY", "COLLECTION", or the option that was chosen. */
export const trackAddDeliveryOption = analyticsCall((shippingMethod: string) =>
  trackEvent(AnalyticEvents.CHECKOUT_ADD_DELIVERY_OPTION, { shipping_method: shippingMethod }),
)

/**
 * The event name is bound when the module loads, and the returned function sends it without
 * parameters. Use it only for actions whose name says everything.
 */
const trackAct = (event: string) => analyticsCall(() => trackEvent(event))
export const trackTapOnEmail = trackAct(AnalyticEvents.SECURE_CHECKOUT_TAP_EMAIL)
export const trackTapOnDelivery = trackAct(AnalyticEvents.SECURE_CHECKOUT_TAP_DELIVERY)
export const trackTapOnBilling = trackAct(AnalyticEvents.SECURE_CHECKOUT_TAP_BILLING)
export const trackTapOnPayNow = trackAct(AnalyticEvents.SECURE_CHECKOUT_TAP_PAY_NOW)
export const trackSelectDelivery = trackAct(AnalyticEvents.SECURE_CHECKOUT_SELECT_DELIVERY)
export const trackSelectClickAndCollect = trackAct(AnalyticEvents.SECURE_CHECKOUT_SELECT_CLICK_AND_COLLECT)
