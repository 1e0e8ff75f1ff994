import { untilIdle } from '@/platform/untilIdle'
import { queryClient } from './queryClient'

const STEP = 50
const LONGEST = 2000

/**
 * Ends once no page waits for what it shows, or after two seconds. What nobody has asked for begins then: on a phone
 * that has just started, each thing done earlier puts off the first page.
 */
export async function whenQuiet(): Promise<void> {
  // By the clock: in a tab behind others each step takes seconds.
  const end = performance.now() + LONGEST
  do {
    await new Promise((later) => setTimeout(later, STEP))
    await untilIdle()
  } while (queryClient.isFetching() && performance.now() < end)
}
