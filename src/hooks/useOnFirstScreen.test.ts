/*
 * Holds one query open under fake timers to show that the callback waits for it.
 */
import { renderHook } from '@testing-library/react-native'
import { queryClient } from '@/backend/queryClient'
import { useOnFirstScreen } from './useOnFirstScreen'

afterEach(() => jest.useRealTimers())

it('waits for the answers of the first screen, however long they take, and runs once', async () => {
  jest.useFakeTimers()
  const run = jest.fn()
  let answer: (page: string) => void = () => undefined
  const page = queryClient.fetchQuery({
    queryKey: ['a slow page'],
    queryFn: () => new Promise<string>((resolve) => (answer = resolve)),
  })
  const { unmount } = renderHook(() => useOnFirstScreen(run))
  await jest.advanceTimersByTimeAsync(20_000)
  expect(run).not.toHaveBeenCalled()
  answer('Home')
  // Ten checks fit into this time. The callback needs two idle ones in a row, and the others would
  // reveal a second run.
  await jest.advanceTimersByTimeAsync(10_000)
  await page
  expect(run).toHaveBeenCalledTimes(1)
  unmount()
  queryClient.clear()
})
