import { untilIdle } from '@/platform/untilIdle'
import { queryClient } from './queryClient'

const STEP = 50
const LONGEST = 2000

/**
 * Ends once no page waits for what it shows, or after two seconds. What nobody has asked for begins then: on a phone
 * that has just started, each thing done earlier puts off the first page.
 */
export async function whenQuiet(): Promise<void> {
  for (let waited = 0; waited < LONGEST; waited += STEP) {
    await new Promise((later) => setTimeout(later, STEP))
    await untilIdle()
    if (!queryClient.isFetching()) return
  }
}
