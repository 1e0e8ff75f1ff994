import { act, render, screen } from '@testing-library/react-native'
import { Bubble } from './Bubble'

const text = '54 bought today'
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('counts both of its times from the start, and fades out before it is gone', () => {
  render(<Bubble text={text} delayInitial={1000} delayHold={7500} />)
  wait(999)
  expect(screen.queryByText(text)).toBeNull()
  wait(1)
  expect(screen.getByText(text)).toBeTruthy()
  wait(6500)
  expect(screen.getByText(text)).toBeTruthy()
  wait(300)
  expect(screen.queryByText(text)).toBeNull()
})

it('stays when it has no time to go', () => {
  render(<Bubble text={text} />)
  wait(60_000)
  expect(screen.getByText(text)).toBeTruthy()
})
