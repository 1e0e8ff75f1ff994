import { AnalyticEvents, AppsFlyerEvents, ThirdPartyAnalytics } from '@/analytics/events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackForThirdParty } from '@/analytics/track'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'

export const trackLoggedIn = analyticsCall(async () => {
  void trackAppsFlyerEvent(AppsFlyerEvents.LOGIN)
  trackForThirdParty(ThirdPartyAnalytics.LOGIN)
  await firebaseAnalytics.logEvent('login', { method: 'standard' })
})

export const trackGuestContinue = analyticsCall((screen: string) =>
  trackEvent(AnalyticEvents.AUTHENTICATION_GUEST_CONTINUE, { screen }),
)

export const trackLogOut = analyticsCall(() => trackEvent(AnalyticEvents.AUTHENTICATION_LOG_OUT))
