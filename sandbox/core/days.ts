import { clockAt, DAY, HOUR, timeOf } from '../../src/regional/clocks'
import type { Site } from '../regions/sites'

/**
 * Returns what the clocks in the site's country show, now or at this time some days later. Read it with the UTC methods
 * of `Date`: the time zone of this machine does not count.
 */
export const clockOf = ({ countryCode }: Site, daysFromNow = 0) =>
  new Date(clockAt(new Date(), countryCode) + daysFromNow * DAY)

export const isWeekend = (site: Site, daysFromNow: number) => clockOf(site, daysFromNow).getUTCDay() % 6 === 0

/** Returns an hour of a day as an ISO time. All dates count from today, so that the sandbox's data never expires. */
export const timeFromNow = (days: number, hour: number, site: Site) =>
  timeOf(clockOf(site, days).setUTCHours(0, 0, 0, 0) + hour * HOUR, site.countryCode).toISOString()

/** Formats a date as "31 December 2026" or "31 december 2026". */
export const dateText = (daysFromNow: number, site: Site) =>
  clockOf(site, daysFromNow).toLocaleDateString(`${site.language.languageCode}-${site.countryCode}`, {
    dateStyle: 'long',
    timeZone: 'UTC',
  })

/** Formats the day of an ISO time as "Friday 1 January" or "vrijdag 1 januari". */
export const dayText = (time: string, { countryCode, language }: Site) =>
  new Date(clockAt(new Date(time), countryCode)).toLocaleDateString(
    `${language.languageCode}-${countryCode}`,
    { weekday: 'long', day: 'numeric', month: 'long', timeZone: 'UTC' },
  )
