import type { Site } from '../regions/sites'

/** Returns the start of a day. All dates count from today, so that the sandbox's data never expires. */
export function dayFromNow(days: number) {
  const day = new Date()
  day.setHours(24 * days, 0, 0, 0)
  return day
}

/** Returns a full hour of a day as an ISO time. */
export const timeFromNow = (days: number, hour: number) =>
  new Date(dayFromNow(days).setHours(hour)).toISOString()

/** Formats a date as "31 December 2026" or "31 december 2026". */
export const dateText = (daysFromNow: number, { language, countryCode }: Site) =>
  dayFromNow(daysFromNow).toLocaleDateString(`${language.languageCode}-${countryCode}`, { dateStyle: 'long' })
