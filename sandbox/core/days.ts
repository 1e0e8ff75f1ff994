import type { Site } from '../sites'

/** The start of a day. All that is dated counts from today, so that nothing ever runs out. */
export function dayFromNow(days: number) {
  const day = new Date()
  day.setHours(24 * days, 0, 0, 0)
  return day
}

/** On the hour, as records tell times. */
export const timeFromNow = (days: number, hour: number) =>
  new Date(dayFromNow(days).setHours(hour)).toISOString()

/** "31 December 2026", "31 december 2026" */
export const dateText = (daysFromNow: number, { language, countryCode }: Site) =>
  dayFromNow(daysFromNow).toLocaleDateString(`${language.languageCode}-${countryCode}`, { dateStyle: 'long' })
