/*
 * Checks with fake timers when the bubble's text is on the screen.
 */
import { act, render, screen } from '@testing-library/react-native'
import { Bubble } from './Bubble'

const text = '54 bought today'
/**
 * `act` lets React apply the state changes of the fired timers before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('appears and fades out at the given times, both counted from the start', () => {
  render(<Bubble text={text} delayInitial={1000} delayHold={7500} />)
  wait(999)
  expect(screen.queryByText(text)).toBeNull()
  wait(1)
  expect(screen.getByText(text)).toBeTruthy()
  // 1000 + 6500 reaches 7500, when hiding starts. The text is still there, and 300 ms later it is
  // gone.
  wait(6500)
  expect(screen.getByText(text)).toBeTruthy()
  wait(300)
  expect(screen.queryByText(text)).toBeNull()
})

it('stays on the screen when no time to disappear is given', () => {
  render(<Bubble text={text} />)
  wait(60_000)
  expect(screen.getByText(text)).toBeTruthy()
})
