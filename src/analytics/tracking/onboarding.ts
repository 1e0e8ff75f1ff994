import { AnalyticEvents, AppsFlyerEvents } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent } from '../track'

export const trackCrashReportingPreferences = analyticsCall((accepted: boolean) =>
  trackEvent(AnalyticEvents.ONBOARDING_ENABLE_CRASH_REPORTING, { accepted }),
)
export const trackAttPreferences = analyticsCall((accepted: boolean) =>
  trackEvent(AnalyticEvents.ONBOARDING_ENABLE_ATT, { accepted }),
)
export const trackNotificationPermission = analyticsCall((accepted: boolean) =>
  trackEvent(AnalyticEvents.ONBOARDING_ENABLE_PUSH_NOTIFICATIONS, { accepted }),
)
/** Only a granted permission is reported. */
export const trackLocationPermission = analyticsCall((isGranted: boolean) => {
  if (isGranted) void trackAppsFlyerEvent(AppsFlyerEvents.LOCATION_OPT_IN)
})
export const trackWelcomeBannerTap = analyticsCall(() =>
  trackEvent(AnalyticEvents.ONBOARDING_WELCOME_BANNER_TAP),
)
export const trackOnCompleteOnboarding = analyticsCall(() => {
  void trackAppsFlyerEvent(AppsFlyerEvents.FIRST_OPEN)
})
