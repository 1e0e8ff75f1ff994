/*
 * Checks the order in which windows get their turn, using three hooks that share the module's
 * queue. A fake clock makes it possible to run the fallback timers late.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useWindowTurn } from './useWindowTurn'

jest.useFakeTimers()

it('opens a window when the one before it has gone, unless it is no longer wanted', () => {
  const windows = [false, false, false].map((isWanted) =>
    renderHook<ReturnType<typeof useWindowTurn>, boolean>(useWindowTurn, { initialProps: isWanted }),
  )
  // A missing argument means not wanted: `want(false, true)` also withdraws the third window, and
  // `want()` withdraws them all.
  const want = (...wanted: boolean[]) => windows.forEach(({ rerender }, i) => rerender(wanted[i] ?? false))
  const states = () => windows.map(({ result }) => result.current.state)

  want(true)
  expect(states()).toEqual(['open', 'closed', 'closed'])
  want(false, true)
  // The second window gives up while it is still waiting, so the third is next in line.
  want(false, false, true)
  expect(states()).toEqual(['leaving', 'closed', 'closed'])
  act(() => windows[0]?.result.current.onGone())
  expect(states()).toEqual(['closed', 'closed', 'open'])

  // The same window waits for its own leaving, too.
  want()
  want(false, false, true)
  expect(states()).toEqual(['closed', 'closed', 'leaving'])
  act(() => windows[2]?.result.current.onGone())
  // Runs the timers left from the earlier departures. They must not end the turn that has just
  // begun.
  act(() => jest.advanceTimersByTime(5000))
  expect(states()).toEqual(['closed', 'closed', 'open'])
})
