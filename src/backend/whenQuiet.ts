import { untilIdle } from '@/platform/untilIdle'
import { queryClient } from './queryClient'

const POLL_INTERVAL = 50

/**
 * Resolves once no page is fetching its content, or after `limit` milliseconds. Background work waits for this, because on
 * a phone that has just started it would delay the first page.
 */
export async function whenQuiet(limit = 2000): Promise<void> {
  // This checks the clock instead of counting steps, because in a background tab each step takes seconds.
  const end = performance.now() + limit
  do {
    await new Promise((later) => setTimeout(later, POLL_INTERVAL))
    await untilIdle()
  } while (queryClient.isFetching() && performance.now() < end)
}
