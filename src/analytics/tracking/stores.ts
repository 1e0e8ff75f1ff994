import { AnalyticEvents } from '../events'
import { analyticsCall, trackEvent } from '../track'

export const trackLocationSearch = analyticsCall((query: string, results: number) =>
  trackEvent(AnalyticEvents.STORE_LOCATION_SEARCH, { query, results }),
)
export const trackTapCall = analyticsCall(() => trackEvent(AnalyticEvents.STORE_TAP_CALL))
export const trackTapGetDirections = analyticsCall(() => trackEvent(AnalyticEvents.STORE_TAP_GET_DIRECTIONS))
