/*
 * Reports registration, sign-in, guest and sign-out steps. Most go through `trackEvent` and stop
 * when analytics is off, while the start of registration goes to the attribution service alone,
 * and so only in production.
 */
import { AnalyticEvents, AppsFlyerEvents, ThirdPartyAnalytics } from '../events'
import { analyticsCall, trackAppsFlyerEvent, trackEvent, trackForThirdParty } from '../track'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'

export const trackBeginAccountRegistration = analyticsCall(() =>
  trackAppsFlyerEvent(AppsFlyerEvents.SIGN_UP_START),
)

/**
 * Both registration forms share this, and the keys of `consent` become the event's parameter
 * names. Renaming an argument in the callers below therefore renames what is reported.
 */
const trackRegistered = (consent: Record<string, boolean>) => {
  void trackAppsFlyerEvent(AppsFlyerEvents.REGISTER)
  return trackEvent(AnalyticEvents.AUTHENTICATION_CREATE_ACCOUNT, consent)
}

export const trackCreateAccount = analyticsCall((marketing_opt_in_accepted: boolean) =>
  trackRegistered({ marketing_opt_in_accepted }),
)

export const trackAuth0CreateAccount = analyticsCall(
  (marketing_opt_in_email_accepted: boolean, marketing_opt_in_sms_accepted: boolean) =>
    trackRegistered({ marketing_opt_in_email_accepted, marketing_opt_in_sms_accepted }),
)

export const trackLoggedIn = analyticsCall(async () => {
  void trackAppsFlyerEvent(AppsFlyerEvents.LOGIN)
  trackForThirdParty(ThirdPartyAnalytics.LOGIN)
  // This skips `trackEvent` and its analytics check, so a sign-in is logged even with analytics
  // off.
  await firebaseAnalytics.logEvent('login', { method: 'standard' })
})

export const trackGuestContinue = analyticsCall((screen: string) =>
  trackEvent(AnalyticEvents.AUTHENTICATION_GUEST_CONTINUE, { screen }),
)

export const trackLogOut = analyticsCall(() => trackEvent(AnalyticEvents.AUTHENTICATION_LOG_OUT))
