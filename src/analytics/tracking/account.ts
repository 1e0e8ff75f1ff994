/*
 * Reports what shoppers do in their account and with their orders, through wrappers that log a
 * failure and keep it away from the screen.
 */
import { AnalyticEvents, AppsFlyerEvents } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent } from '../track'

export const trackSocialTap = analyticsCall((channel: string) =>
  trackEvent(AnalyticEvents.ACCOUNT_SOCIAL_TAP, { channel }),
)
export const trackGenerateVatReceipt = analyticsCall(() =>
  trackEvent(AnalyticEvents.ACCOUNT_ORDER_GENERATE_VAT_RECEIPT),
)
export const trackTrackParcelTap = analyticsCall(() =>
  trackEvent(AnalyticEvents.ACCOUNT_ORDER_TRACK_PARCEL_TAP),
)
export const trackOCLSignUp = analyticsCall(async () => {
  // This starts first and is not awaited, so a refused analytics event cannot hold it back.
  void trackAppsFlyerEvent(AppsFlyerEvents.OCL_SIGN_UP)
  await trackEvent(AnalyticEvents.ACCOUNT_OCL_SIGN_UP)
})
