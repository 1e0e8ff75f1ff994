import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackBookAnAppointment = analyticsCall(() => trackEvent(AnalyticEvents.CQA_BOOK_AN_APPOINTMENT))
export const trackLiveVideoChat = analyticsCall(() => trackEvent(AnalyticEvents.CQA_LIVE_VIDEO_CHAT))
export const trackBookNutritionist = analyticsCall(() => trackEvent(AnalyticEvents.CQA_BOOK_NUTRITIONIST))
export const trackHelpCenter = analyticsCall(() => trackEvent(AnalyticEvents.CQA_HELP_CENTER))
export const trackAppointmentScheduled = analyticsCall(() =>
  trackEvent(AnalyticEvents.CQA_APPOINTMENT_SCHEDULED),
)
export const trackBanner = analyticsCall(() => trackEvent(AnalyticEvents.CQA_BANNER))
