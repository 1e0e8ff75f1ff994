/*
 * Runs the provider with its real banner under fake timers, and calls the service through hooks
 * rendered inside it. The tests cover how long a message stays, how it leaves, and what the
 * clipboard hook reports through it.
 */
import { act, renderHook, screen } from '@testing-library/react-native'
import { writeClipboard } from '@/platform/clipboard'
import { logSink } from '@/utils/logSink'
import { useClipboard } from '../CopyToClipboard/useClipboard'
import { useInAppNotification } from './InAppNotificationContext'
import { InAppNotificationProvider } from './InAppNotificationProvider'

jest.mock('@/platform/clipboard', () => ({ writeClipboard: jest.fn() }))
jest.useFakeTimers()

/**
 * The async variant also lets promises settle, which the clipboard test relies on.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

it('gives a newer notification its full time', async () => {
  const { result } = renderHook(useInAppNotification, { wrapper: InAppNotificationProvider })
  const { notify } = result.current
  act(() => notify({ message: 'Added to basket' }))
  await wait(1500)
  act(() => notify({ message: 'Added to favourites' }))
  // This is 3000 ms after the first message and 1500 ms after the second. The first timer would
  // have cleared the banner at 2000 ms had it not been cancelled.
  await wait(1500)
  expect(screen.getByText('Added to favourites')).toBeOnTheScreen()
  // At 4000 ms the second message's time, which ended at 3500 ms, and the slide of 180 ms are both
  // over.
  await wait(1000)
  expect(screen.queryByTestId('in-app-notification-info')).toBeNull()
})

it('keeps its text while it slides away', async () => {
  const { result } = renderHook(useInAppNotification, { wrapper: InAppNotificationProvider })
  await wait(100)
  act(() => result.current.notify({ message: 'Added to basket' }))
  await wait(1000)
  act(() => result.current.closeInAppNotification())
  // The state is already empty here. The banner shows the text it has kept.
  expect(screen.getByText('Added to basket')).toBeOnTheScreen()
  await wait(1000)
  expect(screen.queryByText('Added to basket')).toBeNull()
})

it('says that a text was copied only if it was', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  const { result } = renderHook(useClipboard, { wrapper: InAppNotificationProvider })
  const copy = result.current

  jest.mocked(writeClipboard).mockRejectedValueOnce(new Error('Not allowed'))
  act(() => copy('DEAL', 'Copied your code'))
  await wait(100)
  expect(screen.queryByText('Copied your code')).toBeNull()
  // The failure is logged once instead of being announced as a success.
  expect(log).toHaveBeenCalledTimes(1)

  jest.mocked(writeClipboard).mockResolvedValueOnce(undefined)
  act(() => copy('DEAL', 'Copied your code'))
  await wait(100)
  expect(screen.getByText('Copied your code')).toBeOnTheScreen()
})
