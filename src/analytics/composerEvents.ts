import { eventBus } from '@/events/eventBus'
import type { AnalyticsRecord, Topics } from '@/events/topics'

/** Says which layout a widget is in and what it is called. The renderer passes it to every widget. */
export type WidgetMeta = { layoutName?: string; widgetName?: string }

/** Widgets of the content service never call the analytics services directly; their events go over the event bus. */
export function handleAnalyticsEvent(record?: AnalyticsRecord): void {
  if (!record) return
  eventBus.emit('sendAnalyticsEvent', record)
  if (record.af_eventName) eventBus.emit('sendAppsFlyerEvent', { eventName: record.af_eventName })
}

/** Builds the record for a widget's own event. The event's name is prefixed with the name of the widget's layout. */
export function analyticsEvent(event: { name: string; meta?: WidgetMeta; params?: Record<string, unknown> }) {
  const { name, meta, params } = event
  const prefix = meta?.layoutName?.trim().toLowerCase().replaceAll(' ', '_')
  return {
    eventName: prefix ? `${prefix}_${name}` : name,
    eventParams: meta?.widgetName ? { component: meta.widgetName, ...params } : { ...params },
  }
}

/** Subscribes to a topic for as long as the app runs. */
export const registerAnalyticsEvent = <T extends keyof Topics>(
  topic: T,
  handler: (payload: Topics[T]) => void,
): void => void eventBus.subscribe(topic, handler)
