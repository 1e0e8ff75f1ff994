import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackNotifyMe = analyticsCall((skuId: string, productName?: string | null) =>
  trackEvent(AnalyticEvents.NOTIFY_ME_TAP, { sku_id: skuId, product_name: productName ?? null }),
)
export const trackCreateNotification = analyticsCall((skuId: string, productName?: string | null) =>
  trackEvent(AnalyticEvents.NOTIFY_ME_CREATE_NOTIFICATION, {
    sku_id: skuId,
    product_name: productName ?? null,
  }),
)
export const trackNotifyMeSignup = analyticsCall(() => trackEvent(AnalyticEvents.NOTIFY_ME_SIGN_UP))
export const trackNotifyMeLogin = analyticsCall(() => trackEvent(AnalyticEvents.NOTIFY_ME_LOGIN))
