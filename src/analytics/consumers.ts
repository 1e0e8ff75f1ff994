import { registerAnalyticsEvent } from './composerEvents'
import { analyticsCall, trackAppsFlyerEvent, trackEvent } from './track'

const forwardEvent = analyticsCall(trackEvent)

let isLoaded = false

/** Called by the start before anything else can subscribe, so that these two are the first to hear of an event. */
export function loadConsumers(): void {
  if (isLoaded) return
  isLoaded = true
  registerAnalyticsEvent('sendAnalyticsEvent', (record) => {
    if (record) forwardEvent(record.eventName as string, record.eventParams)
  })
  registerAnalyticsEvent('sendAppsFlyerEvent', (event) => {
    if (event) void trackAppsFlyerEvent(event.eventName)
  })
}

export const setupAnalytics = async (): Promise<void> => loadConsumers()
