import { eventBus } from '@/events/eventBus'
import type { AnalyticsRecord, Topics } from '@/events/topics'

/** Where a widget stands: the renderer gives it to each. */
export type WidgetMeta = { layoutName?: string; widgetName?: string }

/** Widgets of the content service never call the services; what they tell goes over the bus. */
export function handleAnalyticsEvent(record?: AnalyticsRecord): void {
  if (!record) return
  eventBus.emit('sendAnalyticsEvent', record)
  if (record.af_eventName) eventBus.emit('sendAppsFlyerEvent', { eventName: record.af_eventName })
}

/** The record of a widget's own event, named after the layout that it stands in. */
export function analyticsEvent(event: { name: string; meta?: WidgetMeta; params?: Record<string, unknown> }) {
  const { name, meta, params } = event
  const prefix = meta?.layoutName?.trim().toLowerCase().replaceAll(' ', '_')
  return {
    eventName: prefix ? `${prefix}_${name}` : name,
    eventParams: meta?.widgetName ? { component: meta.widgetName, ...params } : { ...params },
  }
}

/** For as long as the app runs. */
export const registerAnalyticsEvent = <T extends keyof Topics>(
  topic: T,
  handler: (payload: Topics[T]) => void,
): void => void eventBus.subscribe(topic, handler)
