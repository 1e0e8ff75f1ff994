/*
 * Checks when the chosen day of a checkout closes, measured in whole hours from the moment the
 * tests load. Each test first writes the saved day to the shared `savedDayVar`, which `hoursLeft`
 * then reads, so a test must set the state it relies on.
 */
import { forgetSavedDay, getClosingTime, noteSavedDay, savedDayVar } from './chosenDay'

const now = Date.now()
const inHours = (hours: number) => new Date(now + hours * 3_600_000).toISOString()
/**
 * Rounding hides the moments that pass between loading the file and saving the day.
 */
const hoursLeft = (checkout: Parameters<typeof getClosingTime>[0]) =>
  Math.round((getClosingTime(checkout, savedDayVar()) - now) / 3_600_000)

const home = (id: string) => ({ id: '7', location: { type: 'DELIVERY', deliveryOption: { id } } })
const store = (timeWindow: object | null) => ({
  id: '7',
  location: { type: 'STORE', deliveryOption: { id: 'on a day', timeWindow } },
})
const slot = { from: inHours(30), to: inHours(40) }

it.each([
  ['the last moment to order for a day', { cutoff: inHours(5), timeWindow: slot }, 5],
  ['the end of the day, if there is no such moment', { timeWindow: slot }, 40],
  ['a later time, if the phone’s clock is past the first', { cutoff: inHours(-1), timeWindow: slot }, 40],
  ['no time, if the option has no day', undefined, Infinity],
])('closes a home delivery at %s', (_, day, hours) => {
  noteSavedDay('7', 'on a day', day)
  expect(hoursLeft(home('on a day'))).toBe(hours)
  expect(hoursLeft(home('standard'))).toBe(Infinity)
  expect(hoursLeft({ ...home('on a day'), id: '8' })).toBe(Infinity)
})

it('closes a collection when its time window ends', () => {
  // The cutoff of 5 hours must not show up below: a collection takes its end from its own time
  // window, or the start if there is no end.
  noteSavedDay('7', 'on a day', { cutoff: inHours(5) })
  expect([slot, { from: inHours(30) }, null].map((window) => hoursLeft(store(window)))).toEqual([
    40,
    30,
    Infinity,
  ])
})

it('counts a day as passed when nobody knows which one the backend has', () => {
  forgetSavedDay('7', 'on a day')
  expect(getClosingTime(home('on a day'), savedDayVar())).toBeLessThan(now)
})
