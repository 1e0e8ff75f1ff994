/*
 * Tests the status hook under fake timers, with an operation whose argument decides both its
 * duration and its outcome. The first test follows a success back to idle and then a failure. The
 * second overlaps three runs to show that the newest one decides the status.
 */
import { act, renderHook } from '@testing-library/react-native'
import { AsyncStatus, useAsyncStatus } from './useAsyncStatus'

jest.useFakeTimers()

/**
 * The async variant lets promise callbacks run between timers, without which the hook would not
 * settle.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

/** Settles after so many milliseconds: with the number, or as a failure where it is negative. */
const work = (ms: number) =>
  new Promise<number>((resolve, reject) =>
    setTimeout(() => (ms < 0 ? reject(new Error('Refused')) : resolve(ms)), Math.abs(ms)),
  )

it('shows a success for a moment only, and keeps the last result after a failure', async () => {
  const { result } = renderHook(() => useAsyncStatus(work))
  const [run] = result.current
  const state = () => result.current[1]

  // `void` makes the callback return nothing, so `act` stays synchronous and does not wait for the
  // run.
  act(() => void run(100))
  expect(state()).toEqual({ status: AsyncStatus.LOADING, data: undefined })
  await wait(100)
  expect(state()).toEqual({ status: AsyncStatus.SUCCESS, data: 100 })
  await wait(800)
  expect(state()).toEqual({ status: AsyncStatus.IDLE, data: 100 })

  let failure: unknown
  act(() => void run(-100).catch((reason) => (failure = reason)))
  await wait(100)
  expect(failure).toEqual(new Error('Refused'))
  expect(state()).toEqual({ status: AsyncStatus.FAILED, data: 100 })
})

it('stays busy until the newest run has settled', async () => {
  const { result } = renderHook(() => useAsyncStatus(work))
  const [run] = result.current
  const status = () => result.current[1].status

  // On a common clock the runs start at 0, 500 and 1000 ms and settle at 100, 2500 and 4000 ms.
  // The first run's return to idle would fall at 900 ms, had the second not cleared its timer.
  act(() => void run(100))
  await wait(500)
  act(() => void run(2000))
  // Here the first run would have gone back to idle.
  await wait(500)
  expect(status()).toBe(AsyncStatus.LOADING)

  act(() => void run(3000))
  // Here the second run succeeds.
  await wait(1500)
  expect(status()).toBe(AsyncStatus.LOADING)
  await wait(1500)
  expect(status()).toBe(AsyncStatus.SUCCESS)
  expect(result.current[1].data).toBe(3000)
})
