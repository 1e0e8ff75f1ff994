import { dateUtils, DateFormat } from './dates'
import { sharedRegionConfig } from './sharedRegionConfig'

// This is noon on a Wednesday.
const now = new Date(2027, 2, 3, 12, 0, 0)
const at = (days: number, hours = 12, minutes = 0) => new Date(2027, 2, 3 + days, hours, minutes)

beforeEach(() => jest.useFakeTimers({ now }))
afterEach(() => {
  jest.useRealTimers()
  sharedRegionConfig.setConfig({ locale: 'en-GB' })
})

const invalid = dateUtils.getDateFrom('soon')

it.each([
  ['a date', () => dateUtils.toLocaleString(at(0), DateFormat.DATE), '3 March 2027', '3 maart 2027'],
  ['a short date', () => dateUtils.toLocaleString(at(0), DateFormat.SHORT), '03/03/2027', '03-03-2027'],
  ['no date', () => dateUtils.toLocaleString(invalid), '', ''],
  ['this minute', () => dateUtils.getFriendlyStamp(at(0, 11, 59)), 'Just now', 'Zojuist'],
  ['minutes ago', () => dateUtils.getFriendlyStamp(at(0, 11, 15)), '45 minutes ago', '45 minuten geleden'],
  ['an hour ago', () => dateUtils.getFriendlyStamp(at(0, 10, 30)), 'An hour ago', 'Een uur geleden'],
  ['this morning', () => dateUtils.getFriendlyStamp(at(0, 7)), '5 hours ago', '5 uur geleden'],
  ['last night', () => dateUtils.getFriendlyStamp(at(-1, 23)), 'Yesterday, 23:00', 'Gisteren, 23:00'],
  ['this week', () => dateUtils.getFriendlyStamp(at(-6)), '6 days ago', '6 dagen geleden'],
  ['long ago', () => dateUtils.getFriendlyStamp(at(-7)), '24 February 2027', '24 februari 2027'],
  ['today', () => dateUtils.getFriendlyDayAndTimeLabel(at(0, 17, 30)), 'today, 17:30', 'vandaag, 17:30'],
  ['tomorrow', () => dateUtils.getFriendlyDateLabel(at(1, 0)), 'tomorrow', 'morgen'],
  ['a day ahead', () => dateUtils.getFriendlyDateLabel(at(2)), 'Friday 5 March', 'vrijdag 5 maart'],
  ['a short weekday', () => dateUtils.getShortDayNameForDate(at(2)), 'Fri', 'vr'],
  ['a short day and month', () => dateUtils.getShortDateStampForDate(at(2)), '5 Mar', '5 mrt.'],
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

it("reads the backend's dates and times in the device's time zone", () => {
  expect(dateUtils.getDateFrom('2020-11-17T17:01:17.869Z')).toEqual(dateUtils.getDateFrom(1605632477869))
  expect(dateUtils.getDateFrom('2027-03-04')).toEqual(at(1, 0))
  expect(dateUtils.getDateAtTimeFrom24String(at(1), '09:30')).toEqual(at(1, 9, 30))
  expect(dateUtils.getCountdownEndDateTime(18)).toEqual(at(0, 18))
  expect([at(0, 23), at(1, 0), at(2)].map((date) => dateUtils.isTomorrow(date))).toEqual([false, true, false])
  expect([-60, 60].map((s) => dateUtils.isExpiredTimestamp(now.getTime() / 1000 + s))).toEqual([true, false])
  expect(['monday', 'Monday', 'toString'].map(dateUtils.isValidIdentifier)).toEqual([true, false, false])
  expect(dateUtils.timeLeftHours({ endTime: at(0, 11) })).toBe(-1)
})
