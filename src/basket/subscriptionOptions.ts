import { NativeBasketFrequency as Frequency, NativeBasketPeriod as Period } from '@/backend/generated'
import { translateTemplate } from '@/regional/translation'

export type SubscriptionOption = { label: string; value: string; period: Period; frequency: Frequency }

/** The subscription terms of a basket line or of a picker option. */
type Subscription = { period?: string | null; frequency?: string | null } | null | undefined

/** "Monthly" means every four weeks: there is no option for a calendar month. */
export const getDefaultSubscriptionValue = (): SubscriptionOption => ({
  label: translateTemplate`Monthly`,
  value: '4-weeks',
  period: Period.Weeks,
  frequency: Frequency.Four,
})

const months = (label: string, value: string, frequency: Frequency) => ({
  label,
  value,
  period: Period.Months,
  frequency,
})

export const getSubscriptionOptions = (): SubscriptionOption[] => [
  getDefaultSubscriptionValue(),
  months(translateTemplate`2 months`, '2-months', Frequency.Two),
  months(translateTemplate`3 months`, '3-months', Frequency.Three),
  months(translateTemplate`4 months`, '4-months', Frequency.Four),
  months(translateTemplate`5 months`, '5-months', Frequency.Five),
  months(translateTemplate`6 months`, '6-months', Frequency.Six),
]

/** Finds the option that matches the subscription, or the default if none does. */
export const getCurrentSubscriptionValue = (subscription?: Subscription): SubscriptionOption =>
  getSubscriptionOptions().find(
    ({ period, frequency }) => period === subscription?.period && frequency === subscription.frequency,
  ) ?? getDefaultSubscriptionValue()

/** Returns the option with a label that fits a text such as "every Month". */
export function getCurrentFormattedSubscriptionValue(subscription?: Subscription): SubscriptionOption {
  const current = getCurrentSubscriptionValue(subscription)
  return current.period === Period.Weeks ? { ...current, label: translateTemplate`Month` } : current
}
