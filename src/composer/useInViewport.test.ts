/*
 * Runs `useInViewport` on a fake view with fake timers, and moves that view by changing `place`
 * between checks.
 */
import { renderHook } from '@testing-library/react-native'
import type { ViewInstance } from 'react-native'
import { windowSize } from '@/platform/size'
import { useInViewport } from './useInViewport'

afterEach(() => jest.useRealTimers())

it('tells when a view comes wholly into sight and when it leaves, each once', () => {
  jest.useFakeTimers()
  const { height } = windowSize()
  // The view is 300 by 200, so its bottom starts 100 below the window. Left of -50 puts the right
  // edge at 250, which is enough horizontally.
  const place = { top: height - 100, left: -50 }
  const measure = (tell: (...numbers: number[]) => void) => tell(0, 0, 300, 200, place.left, place.top)
  const tell = jest.fn()
  renderHook(() => useInViewport({ current: { measure } as unknown as ViewInstance }, tell))
  const told = () => {
    // One second covers five checks of 200 ms, so a repeated report would show up in the list,
    // which keeps growing.
    jest.advanceTimersByTime(1000)
    return tell.mock.calls.flat()
  }
  expect(told()).toEqual([false])
  place.top = height - 200
  expect(told()).toEqual([false, true])
  // The right edge is now at -300 + 300 = 0, and it has to be above 0.
  place.left = -300
  expect(told()).toEqual([false, true, false])
})
