import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

/** The code that was won, and the wheel's id. */
export const trackSpinTheWheelEvent = analyticsCall((discount: string, campaign: string) =>
  trackEvent(AnalyticEvents.SPIN_THE_WHEEL, { discount, campaign }),
)
