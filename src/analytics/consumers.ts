import { registerAnalyticsEvent } from './composerEvents'
import { analyticsCall, trackAppsFlyerEvent, trackEvent } from './track'

const forwardEvent = analyticsCall(trackEvent)

let isLoaded = false

/** Start-up calls this before anything else can subscribe, so that these two consumers receive each event first. */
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
