import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { enGB } from 'date-fns/locale/en-GB'
import { nl } from 'date-fns/locale/nl'
import { parseISO } from 'date-fns/parseISO'
import { getCountdownLabels, timeLeftStr } from './countdown'
import { sharedRegionConfig, SupportedLocale } from './sharedRegionConfig'
import { translateTemplate } from './translation'

export const DateFormat = { TIME: 'TIME', DATE: 'DATE', SHORT: 'SHORT', LONG: 'LONG' } as const
export type DateFormat = keyof typeof DateFormat

const patterns: Record<DateFormat, string> = {
  TIME: 'HH:mm',
  DATE: 'd MMMM yyyy',
  SHORT: 'P',
  LONG: 'EEEE d MMMM yyyy, HH:mm',
}

const dayNames = {
  monday: () => translateTemplate`Monday`,
  tuesday: () => translateTemplate`Tuesday`,
  wednesday: () => translateTemplate`Wednesday`,
  thursday: () => translateTemplate`Thursday`,
  friday: () => translateTemplate`Friday`,
  saturday: () => translateTemplate`Saturday`,
  sunday: () => translateTemplate`Sunday`,
}
export type WeekdayIdentifier = keyof typeof dayNames

const isDutch = () => sharedRegionConfig.locale === SupportedLocale.NL_NL

const write = (date: Date, pattern: string) =>
  isValid(date) ? format(date, pattern, { locale: isDutch() ? nl : enGB }) : ''

const daysAhead = (date: Date, at = now()) => differenceInCalendarDays(date, at)

const now = () => new Date()

/** Returns the backend's name for the day, which is English whatever the app's language. */
const dayIdentifier = (date: Date) =>
  format(date, 'EEEE', { locale: enGB }).toLowerCase() as WeekdayIdentifier

/** Returns "today", "tomorrow" or the day, for use inside a sentence. Components pass the time of `useNow`. */
function friendlyDay(date: Date, at?: Date): string {
  const ahead = daysAhead(date, at)
  if (ahead === 0) return translateTemplate`Today`.toLowerCase()
  if (ahead === 1) return translateTemplate`Tomorrow`.toLowerCase()
  return write(date, 'EEEE d MMMM')
}

/** How long ago something happened: to the minute for today, to the day for a week, then its date. */
function getFriendlyStamp(date: Date): string {
  const minutes = Math.floor((now().getTime() - date.getTime()) / 60_000)
  const days = -daysAhead(date)
  const time = write(date, patterns.TIME)
  if (!isValid(date) || minutes < 0 || days > 6) return write(date, patterns.DATE)
  if (minutes < 2) return translateTemplate`Just now`
  if (minutes < 60) return translateTemplate`${minutes} minutes ago`
  if (days === 0)
    return minutes < 120
      ? translateTemplate`An hour ago`
      : translateTemplate`${Math.floor(minutes / 60)} hours ago`
  return days === 1 ? translateTemplate`Yesterday, ${time}` : translateTemplate`${days} days ago`
}

/**
 * Parses and formats the backend's dates in the device's time zone. A string that is not a date gives an invalid date,
 * which is formatted as an empty string.
 */
export const dateUtils = {
  now,
  /** Takes an ISO string or milliseconds. A date without a time is read as local, not as UTC. */
  getDateFrom: (value: string | number): Date =>
    typeof value === 'string' ? parseISO(value) : new Date(value),
  getDateAtTimeFrom24String(day: Date, time: string): Date {
    const [hours = NaN, minutes = NaN] = time.split(':').map(Number)
    return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes)
  },

  toLocaleString: (date: Date, as: DateFormat = DateFormat.DATE): string => write(date, patterns[as]),
  getFriendlyStamp,
  getFriendlyDateLabel: friendlyDay,
  getFriendlyDayAndTimeLabel: (date: Date, at?: Date): string =>
    isValid(date) ? `${friendlyDay(date, at)}, ${write(date, patterns.TIME)}` : '',
  // "Fri" and "vr": Dutch shortens its days to two letters.
  getShortDayNameForDate: (date: Date): string => write(date, isDutch() ? 'EEEEEE' : 'EEE'),
  getShortDateStampForDate: (date: Date): string => write(date, 'd MMM'),

  isTomorrow: (date: Date, at?: Date): boolean => daysAhead(date, at) === 1,
  isExpiredTimestamp: (seconds: number): boolean => seconds * 1000 <= now().getTime(),

  getDayIdentifier: dayIdentifier,
  getTodayDayIdentifier: (): WeekdayIdentifier => dayIdentifier(now()),
  isValidIdentifier: (key: string): key is WeekdayIdentifier => Object.hasOwn(dayNames, key),
  getDayNameForIdentifier: (identifier: WeekdayIdentifier): string => dayNames[identifier](),

  getCountdownLabels,
  getCountdownEndDateTime: (endHour: number): Date => new Date(new Date().setHours(endHour, 0, 0, 0)),
  timeLeftHours: ({ endTime }: { endTime: Date }): number =>
    (endTime.getTime() - now().getTime()) / 3_600_000,
  timeLeftStr,
}
