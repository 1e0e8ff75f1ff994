import { dateUtils, DateFormat } from './dates'
import { sharedRegionConfig } from './sharedRegionConfig'

// This is noon in London, one o'clock in Amsterdam, and nine in the evening on this phone, which is in Japan.
const now = new Date('2027-03-03T12:00Z')
const at = (days: number, hours = 12, minutes = 0) => new Date(Date.UTC(2027, 2, 3 + days, hours, minutes))

beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => {
  jest.useRealTimers()
  sharedRegionConfig.setConfig({ locale: 'en-GB' })
})

const invalid = dateUtils.getDateFrom('soon')

it.each([
  ['a date', () => dateUtils.toLocaleString(at(0, 22), DateFormat.DATE), '3 March 2027', '3 maart 2027'],
  [
    'a long date',
    () => dateUtils.toLocaleString(at(0, 23), DateFormat.LONG),
    'Wednesday 3 March 2027, 23:00',
    'donderdag 4 maart 2027, 00:00',
  ],
  ['a short date', () => dateUtils.toLocaleString(at(0, 22), DateFormat.SHORT), '03/03/2027', '03-03-2027'],
  ['no date', () => dateUtils.toLocaleString(invalid), '', ''],
  ['this minute', () => dateUtils.getFriendlyStamp(at(0, 11, 59)), 'Just now', 'Zojuist'],
  ['minutes ago', () => dateUtils.getFriendlyStamp(at(0, 11, 15)), '45 minutes ago', '45 minuten geleden'],
  ['an hour ago', () => dateUtils.getFriendlyStamp(at(0, 10, 30)), 'An hour ago', 'Een uur geleden'],
  ['this morning', () => dateUtils.getFriendlyStamp(at(0, 7)), '5 hours ago', '5 uur geleden'],
  ['last night', () => dateUtils.getFriendlyStamp(at(-1, 14)), 'Yesterday, 23:00', 'Gisteren, 23:00'],
  ['this week', () => dateUtils.getFriendlyStamp(at(-6)), '6 days ago', '6 dagen geleden'],
  ['long ago', () => dateUtils.getFriendlyStamp(at(-7)), '24 February 2027', '24 februari 2027'],
  ['today', () => dateUtils.getFriendlyDayAndTimeLabel(at(0, 17, 30)), 'today, 17:30', 'vandaag, 18:30'],
  ['tomorrow', () => dateUtils.getFriendlyDateLabel(at(1, 0)), 'tomorrow', 'morgen'],
  ['a day ahead', () => dateUtils.getFriendlyDateLabel(at(2, 22)), 'Friday 5 March', 'vrijdag 5 maart'],
  ['a short weekday', () => dateUtils.getShortDayNameForDate(at(2, 22)), 'Fri', 'vr'],
  ['a short day and month', () => dateUtils.getShortDateStampForDate(at(2, 22)), '5 Mar', '5 mrt.'],
  [
    'a weekday',
    () => dateUtils.getDayNameForIdentifier(dateUtils.getTodayDayIdentifier()),
    'Wednesday',
    'Woensdag',
  ],
  [
    'a countdown',
    () => dateUtils.getCountdownLabels(at(2, 13)).accessibleLabel,
    '2 days, 1 hour, 0 minutes, 0 seconds',
    '2 dagen, 1 uur, 0 minuten, 0 seconden',
  ],
  ['the time left', () => dateUtils.timeLeftStr(at(0, 15, 20).getTime()), '3 hours', '3 uur'],
])('writes %s in both languages', (_, write, english, dutch) => {
  expect(write()).toBe(english)
  sharedRegionConfig.setConfig({ locale: 'nl-NL' })
  expect(write()).toBe(dutch)
})

it('counts down between the given texts, and shows nothing after the end', () => {
  const options = { beforeText: 'Ends in ', afterText: '!', hourLabel: 'u' }
  expect(dateUtils.getCountdownLabels(at(0, 13, 5), options).label).toBe('Ends in 1u 5m 0s!')
  expect(dateUtils.getCountdownLabels('2027-03-03T00:00:00Z', options).label).toBe('')
  expect(dateUtils.getCountdownLabels('soon').label).toBe('')
})

it("reads the backend's dates, and tells tomorrow from today", () => {
  expect(dateUtils.getDateFrom('2020-11-17T17:01:17.869Z')).toEqual(dateUtils.getDateFrom(1605632477869))
  expect([at(0, 23), at(1, 0), at(2)].map((date) => dateUtils.isTomorrow(date))).toEqual([false, true, false])
  expect([-60, 60].map((s) => dateUtils.isExpiredTimestamp(now.getTime() / 1000 + s))).toEqual([true, false])
  expect(['monday', 'Monday', 'toString'].map(dateUtils.isValidIdentifier)).toEqual([true, false, false])
  expect(dateUtils.timeLeftHours({ endTime: at(0, 11) })).toBe(-1)
})

it.each([
  ['en-GB', 'Europe/London'],
  ['en-IE', 'Europe/Dublin'],
  ['nl-NL', 'Europe/Amsterdam'],
])('knows the clocks of %s in every hour of some years', (locale, timeZone) => {
  sharedRegionConfig.setConfig({ locale })
  const clock = new Intl.DateTimeFormat('en-GB', { timeZone, dateStyle: 'short', timeStyle: 'short' })
  const isWrong = (date: Date) =>
    clock.format(date).replaceAll('/', '-') !==
    [DateFormat.SHORT, DateFormat.TIME]
      .map((format) => dateUtils.toLocaleString(date, format).replaceAll('/', '-'))
      .join(', ')
  const hours = Array.from({ length: 4 * 366 * 24 }, (_, hour) => new Date(Date.UTC(2026, 0, 1, hour)))
  expect(hours.filter(isWrong)).toEqual([])
})

// In 2027 the clocks go forward on 28 March and back on 31 October.
it.each([
  ['en-GB', 'on a summer evening', '2027-07-05T22:30Z', '2027-07-06T20:00Z', 'tomorrow, 21:00'],
  [
    'en-GB',
    'after midnight, which is still to come in UTC',
    '2027-07-05T23:30Z',
    '2027-07-06T20:00Z',
    'today, 21:00',
  ],
  ['nl-NL', 'after midnight in winter', '2027-01-04T23:30Z', '2027-01-05T23:00Z', 'morgen, 00:00'],
  ['en-GB', 'before a day of 23 hours', '2027-03-27T23:30Z', '2027-03-28T22:30Z', 'tomorrow, 23:30'],
  ['en-GB', 'on a day of 23 hours', '2027-03-28T00:30Z', '2027-03-28T23:00Z', 'tomorrow, 00:00'],
  ['nl-NL', 'on a day of 25 hours', '2027-10-30T22:00Z', '2027-10-31T22:59Z', 'vandaag, 23:59'],
  ['nl-NL', 'for a time without a time zone', '2027-07-05T22:30Z', '2027-07-06T22:00', 'vandaag, 22:00'],
  ['nl-NL', 'for a day without a time', '2027-07-05T21:30Z', '2027-07-06', 'morgen, 00:00'],
  ['en-GB', 'for a time that the clocks skip', '2027-03-28T00:30Z', '2027-03-28T01:30', 'today, 02:30'],
])("goes by the shop's day for %s %s", (locale, _, at, date, label) => {
  sharedRegionConfig.setConfig({ locale })
  expect(dateUtils.getFriendlyDayAndTimeLabel(dateUtils.getDateFrom(date), new Date(at))).toBe(label)
})

it.each([
  ['en-GB', '2027-03-28T00:30Z', '2027-03-28T21:00Z'],
  ['nl-NL', '2027-03-28T00:30Z', '2027-03-28T20:00Z'],
  ['en-GB', '2027-10-30T23:30Z', '2027-10-31T22:00Z'],
  ['nl-NL', '2027-10-30T23:30Z', '2027-10-31T21:00Z'],
])("knows for %s when the shop's clocks will show 22:00 on a day on which they change", (locale, at, end) => {
  sharedRegionConfig.setConfig({ locale })
  jest.setSystemTime(new Date(at))
  expect(dateUtils.getCountdownEndDateTime(22)).toEqual(new Date(end))
  expect(dateUtils.getDateAtTimeFrom24String(new Date(at), '22:00')).toEqual(new Date(end))
})
