import { dateUtils } from '@/regional/dates'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import {
  getCurrentOrNextOpenTime,
  getFriendlyOpenStatus,
  todayOpenHours,
  type WeekHours,
} from './openingTimes'

afterEach(() => sharedRegionConfig.setConfig({ locale: 'en-GB' }))

const daily = (opens: string, closes: string): WeekHours => {
  const hours = { opens, closes }
  return {
    monday: hours,
    tuesday: hours,
    wednesday: hours,
    thursday: hours,
    friday: hours,
    saturday: hours,
    sunday: hours,
  }
}
const usual = { ...daily('09:00', '17:30'), sunday: null }
const mondays: WeekHours = { monday: { opens: '10:00', closes: '16:00' } }
const toMidnight = daily('07:00', '00:00')
const fridayNight: WeekHours = { friday: { opens: '18:00', closes: '02:00' } }

/** The first of March 2027 is a Monday; the clocks go forward on the 28th. */
const at = (day: number, time: string) =>
  dateUtils.getDateFrom(`2027-03-${`${day}`.padStart(2, '0')}T${time}`)

it.each([
  ['just before it opens', usual, at(1, '08:59'), 'Open today from 09:00'],
  ['as it opens', usual, at(1, '09:00'), 'Open today until 17:30'],
  ['just before it closes', usual, at(1, '17:29'), 'Open today until 17:30'],
  ['as it closes', usual, at(1, '17:30'), 'Open tomorrow from 09:00'],
  ['after the last day before a day off', usual, at(6, '18:00'), 'Open Monday from 09:00'],
  ['on the day off', usual, at(7, '12:00'), 'Open tomorrow from 09:00'],
  ['on its only day, closed', mondays, at(1, '16:00'), 'Open Monday from 10:00'],
  ['six days before its only day', mondays, at(2, '12:00'), 'Open Monday from 10:00'],
  ['the day before its only day', mondays, at(7, '23:59'), 'Open tomorrow from 10:00'],
  ['just before midnight, when it closes', toMidnight, at(1, '23:59'), 'Open today until 00:00'],
  ['at midnight, when it has closed', toMidnight, at(2, '00:00'), 'Open today from 07:00'],
  ['after midnight, when it is still open', fridayNight, at(6, '01:59'), 'Open today until 02:00'],
  ['after midnight, when it has closed', fridayNight, at(6, '02:00'), 'Open Friday from 18:00'],
  ['all day', daily('00:00', '00:00'), at(3, '00:00'), 'Open today until 00:00'],
  ['never', { monday: null }, at(1, '12:00'), ' - '],
  ['without a closing time', { monday: { opens: '09:00', closes: null } }, at(1, '12:00'), ' - '],
  ['with hours that are no times', daily('early', 'late'), at(1, '12:00'), ' - '],
  ['without known hours', null, at(1, '12:00'), ' - '],
])('says when a store is open: %s', (_, week, now, status) => {
  expect(getFriendlyOpenStatus(week, now)).toBe(status)
})

it('finds the day by its English name, and says it in Dutch', () => {
  sharedRegionConfig.setConfig({ locale: 'nl-NL' })
  expect(getFriendlyOpenStatus(mondays, at(2, '12:00'))).toBe('Maandag open vanaf 10:00')
})

it('finds when a closed store opens next, also when the clocks change in between', () => {
  expect(getCurrentOrNextOpenTime(usual, at(1, '12:00'))).toEqual(at(1, '12:00'))
  expect(getCurrentOrNextOpenTime(usual, at(27, '18:00'))).toEqual(at(29, '09:00'))
  expect(getCurrentOrNextOpenTime({}, at(1, '12:00'))).toBeNull()
  expect([1, 7].map((day) => todayOpenHours(usual, at(day, '12:00')))).toEqual(['09:00 - 17:30', ''])
})
