/*
 * Checks the countdown on its own and inside the daily widget, with a fake clock that starts at
 * `now`. Every view reports the position held in `top`, so a test moves the countdown out of view
 * by changing that variable and then lets time pass.
 */
import { act, render, screen } from '@testing-library/react-native'
import { windowSize } from '@/platform/size'
import { DailyCountdown } from '@/composer/widgets/DailyCountdown/DailyCountdown'
import { everyView } from '@/testing/everyView'
import { Countdown } from './Countdown'

// This is three in the afternoon on the shop's clocks.
const now = new Date('2026-05-05T15:00+01:00')

/** The distance of every view from the top of the window. */
let top = 0

beforeEach(() => {
  top = 100
  jest.useFakeTimers({ now })
  // Answers at once, so the label is already updated when `pass` returns.
  jest.spyOn(everyView, 'measureInWindow').mockImplementation((tell) => tell(0, top, 200, 30))
})
afterEach(() => jest.useRealTimers())

/**
 * Moves the clock and the timers together, and lets React apply the updates.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000))

it('counts down only while it is in view, but always disappears at the end', () => {
  render(<Countdown endDateTime={new Date(now.getTime() + 60_000)} beforeText="Ends in " />)
  expect(screen.getByText('Ends in 1m 0s')).toBeOnTheScreen()
  pass(1)
  expect(screen.getByText('Ends in 59s')).toBeOnTheScreen()
  // A view that begins exactly at the window's height is just outside it.
  top = windowSize().height
  pass(10)
  expect(screen.getByText('Ends in 59s')).toBeOnTheScreen()
  top = 0
  pass(1)
  // The label comes from the clock, not from counting ticks: 60 - 1 - 10 - 1 = 48.
  expect(screen.getByText('Ends in 48s')).toBeOnTheScreen()
  top = windowSize().height
  // Still out of view, but an empty label is applied without measuring.
  pass(48)
  expect(screen.toJSON()).toBeNull()
})

it('starts again when it gets a new end date', () => {
  // This date has passed, so nothing is drawn, yet the timer keeps running and picks up the later
  // date.
  const { rerender } = render(<Countdown endDateTime="2026-05-01T00:00:00Z" />)
  expect(screen.toJSON()).toBeNull()
  rerender(<Countdown endDateTime={new Date(now.getTime() + 9000)} />)
  pass(1)
  expect(screen.getByText('8s')).toBeOnTheScreen()
})

it.each([
  ['runs in the last hours before its end', { endHour: 18, countdownLength: 11 }, '3h 0m 0s left'],
  ['starts exactly on its first hour', { endHour: 18, countdownLength: 3 }, '3h 0m 0s left'],
  ['is hidden before its first hour', { endHour: 18, countdownLength: 2 }, undefined],
  ['is hidden after its end', { endHour: 15 }, undefined],
  ['can end at midnight', { endHour: 24 }, '9h 0m 0s left'],
  ['is hidden without an end hour', { endHour: 0 }, undefined],
  ['is hidden without a length', { endHour: 18, countdownLength: 0 }, undefined],
])('the daily countdown %s', (_, hours, label) => {
  render(<DailyCountdown properties={{ ...hours, label: { after: ' left' } }} />)
  if (label) expect(screen.getByTestId('daily-countdown')).toHaveTextContent(label)
  else expect(screen.toJSON()).toBeNull()
})
