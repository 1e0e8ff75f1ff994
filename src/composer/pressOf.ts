import type { AnalyticsRecord } from '@/events/topics'
import type { Action } from './components/Touchable/Touchable'

export type Accessibility = { label?: string; hint?: string; testID?: string }

/** How layouts describe what can be pressed. */
export type PressProperties = {
  /** An app path or any address. It wins over an action. */
  link?: string
  action?: Action
  analytics?: AnalyticsRecord
  accessibility?: Accessibility
}

/** A property that may be of any type, or empty. */
export const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined)

/** The same as properties of a `Touchable`. Presses are handled out of reach of a widget's error boundary. */
export const pressOf = ({ link, action, analytics, accessibility }: PressProperties) => ({
  link: textOf(link),
  action,
  analytics,
  accessibilityLabel: textOf(accessibility?.label),
  accessibilityHint: textOf(accessibility?.hint),
  testID: textOf(accessibility?.testID),
})
