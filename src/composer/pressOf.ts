import type { AnalyticsRecord } from '@/events/topics'
import type { Action } from './components/Touchable/Touchable'

export type Accessibility = { label?: string; hint?: string; testID?: string }

/** The properties with which a layout describes something pressable. */
export type PressProperties = {
  /** An app path or any URL. It takes precedence over `action`. */
  link?: string
  action?: Action
  analytics?: AnalyticsRecord
  accessibility?: Accessibility
}

/** Returns a layout property if it is a non-empty string; it may be of any type. */
export const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/**
 * Converts these properties into the props of a `Touchable`. They are checked here, because a widget's error boundary
 * does not catch errors in press handlers.
 */
export const pressOf = ({ link, action, analytics, accessibility }: PressProperties) => ({
  link: textOf(link),
  action,
  analytics,
  accessibilityLabel: textOf(accessibility?.label),
  accessibilityHint: textOf(accessibility?.hint),
  testID: textOf(accessibility?.testID),
})
