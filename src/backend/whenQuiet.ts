import { untilIdle } from '@/platform/untilIdle'
import { queryClient } from './queryClient'

const POLL_INTERVAL = 50
const MAX_WAIT = 2000

/**
 * Resolves once no page is fetching its content, or after two seconds. Background work waits for this, because on a
 * phone that has just started it would delay the first page.
 */
export async function whenQuiet(): Promise<void> {
  // This checks the clock instead of counting steps, because in a background tab each step takes seconds.
  const end = performance.now() + MAX_WAIT
  do {
    await new Promise((later) => setTimeout(later, POLL_INTERVAL))
    await untilIdle()
  } while (queryClient.isFetching() && performance.now() < end)
}
