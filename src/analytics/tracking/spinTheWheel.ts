import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

/** `discount` is the code that was won, and `campaign` is the wheel's id. */
export const trackSpinTheWheelEvent = analyticsCall((discount: string, campaign: string) =>
  trackEvent(AnalyticEvents.SPIN_THE_WHEEL, { discount, campaign }),
)
