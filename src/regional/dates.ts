import type { Day, Month } from 'date-fns'
import { enGB } from 'date-fns/locale/en-GB'
import { nl } from 'date-fns/locale/nl'
import { DAY, HOUR } from './clocks'
import { getCountdownLabels, timeLeftStr } from './countdown'
import { sharedRegionConfig, SupportedLocale } from './sharedRegionConfig'
import { readDate, shopClockAt, shopTimeOf } from './shopTime'
import { translateTemplate } from './translation'

export const DateFormat = { TIME: 'TIME', DATE: 'DATE', SHORT: 'SHORT', LONG: 'LONG' } as const
export type DateFormat = keyof typeof DateFormat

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
const words = () => (isDutch() ? nl : enGB).localize

const now = () => new Date()

// A `clock` is what clocks show, as a number: see `clockAt`.
type Width = 'wide' | 'abbreviated' | 'short'
const weekday = (clock: number, width: Width = 'wide', language = words()) =>
  language.day(new Date(clock).getUTCDay() as Day, { width })
const dayAndMonth = (clock: number, width: Width = 'wide') =>
  `${new Date(clock).getUTCDate()} ${words().month(new Date(clock).getUTCMonth() as Month, { width })}`

const formats: Record<DateFormat, (clock: number) => string> = {
  TIME: (clock) => new Date(clock).toISOString().slice(11, 16),
  DATE: (clock) => `${dayAndMonth(clock)} ${new Date(clock).getUTCFullYear()}`,
  SHORT: (clock) =>
    new Date(clock)
      .toISOString()
      .slice(0, 10)
      .split('-')
      .reverse()
      .join(isDutch() ? '-' : '/'),
  LONG: (clock) => `${weekday(clock)} ${formats.DATE(clock)}, ${formats.TIME(clock)}`,
}

const write = (clock: number, format: (clock: number) => string) => (Number.isNaN(clock) ? '' : format(clock))

const midnight = (clock: number) => Math.floor(clock / DAY) * DAY
const daysBetween = (earlier: number, later: number) => (midnight(later) - midnight(earlier)) / DAY

const daysAhead = (date: Date, at = now()) => daysBetween(shopClockAt(at), shopClockAt(date))

/** Returns when the shop's clocks are this far past the start of the day. */
const timeOnDay = (day: Date, sinceMidnight: number) => shopTimeOf(midnight(shopClockAt(day)) + sinceMidnight)

/** Returns the backend's name for the day, which is English whatever the app's language. */
const dayIdentifier = (date: Date) =>
  weekday(shopClockAt(date), 'wide', enGB.localize).toLowerCase() as WeekdayIdentifier

/** Returns "today", "tomorrow" or the day, for use inside a sentence. Components pass the time of `useNow`. */
function friendlyDay(date: Date, at?: Date): string {
  const ahead = daysAhead(date, at)
  if (ahead === 0) return translateTemplate`Today`.toLowerCase()
  if (ahead === 1) return translateTemplate`Tomorrow`.toLowerCase()
  return write(shopClockAt(date), (clock) => `${weekday(clock)} ${dayAndMonth(clock)}`)
}

const phoneClockAt = (date: Date) => date.getTime() - date.getTimezoneOffset() * 60_000

/**
 * How long ago something happened: to the minute for today, to the day for a week, then its date. Messages and reviews
 * show this. Unlike all other dates they belong to the reader's own day, so it goes by the phone's time zone.
 */
function getFriendlyStamp(date: Date): string {
  const minutes = Math.floor((now().getTime() - date.getTime()) / 60_000)
  const clock = phoneClockAt(date)
  const days = daysBetween(clock, phoneClockAt(now()))
  const time = write(clock, formats.TIME)
  if (!time || minutes < 0 || days > 6) return write(clock, formats.DATE)
  if (minutes < 2) return translateTemplate`Just now`
  if (minutes < 60) return translateTemplate`${minutes} minutes ago`
  if (days === 0)
    return minutes < 120
      ? translateTemplate`An hour ago`
      : translateTemplate`${Math.floor(minutes / 60)} hours ago`
  return days === 1 ? translateTemplate`Yesterday, ${time}` : translateTemplate`${days} days ago`
}

/**
 * Parses and formats the backend's dates. **Days and times are those of the shop's country**, wherever the phone is: a
 * delivery that is due on Monday is due on Monday there. Only `getFriendlyStamp` goes by the phone's time zone. A string
 * that is not a date gives an invalid date, which is formatted as an empty string.
 */
export const dateUtils = {
  now,
  getDateFrom: readDate,
  /** Returns the start of the day that is so many days after that of `date`. */
  getStartOfDay: (date: Date, daysLater = 0): Date => timeOnDay(date, daysLater * DAY),
  getDateAtTimeFrom24String(day: Date, time: string): Date {
    const [hours = NaN, minutes = NaN] = time.split(':').map(Number)
    return timeOnDay(day, hours * HOUR + minutes * 60_000)
  },

  toLocaleString: (date: Date, as: DateFormat = DateFormat.DATE): string =>
    write(shopClockAt(date), formats[as]),
  getFriendlyStamp,
  getFriendlyDateLabel: friendlyDay,
  getFriendlyDayAndTimeLabel: (date: Date, at?: Date): string =>
    write(shopClockAt(date), (clock) => `${friendlyDay(date, at)}, ${formats.TIME(clock)}`),
  // "Fri" and "vr": Dutch shortens its days to two letters.
  getShortDayNameForDate: (date: Date): string =>
    write(shopClockAt(date), (clock) => weekday(clock, isDutch() ? 'short' : 'abbreviated')),
  getShortDateStampForDate: (date: Date): string =>
    write(shopClockAt(date), (clock) => dayAndMonth(clock, 'abbreviated')),

  isTomorrow: (date: Date, at?: Date): boolean => daysAhead(date, at) === 1,
  isExpiredTimestamp: (seconds: number): boolean => seconds * 1000 <= now().getTime(),

  getDayIdentifier: dayIdentifier,
  getTodayDayIdentifier: (): WeekdayIdentifier => dayIdentifier(now()),
  isValidIdentifier: (key: string): key is WeekdayIdentifier => Object.hasOwn(dayNames, key),
  getDayNameForIdentifier: (identifier: WeekdayIdentifier): string => dayNames[identifier](),

  getCountdownLabels,
  getCountdownEndDateTime: (endHour: number): Date => timeOnDay(now(), endHour * HOUR),
  timeLeftHours: ({ endTime }: { endTime: Date }): number => (endTime.getTime() - now().getTime()) / HOUR,
  timeLeftStr,
}
