import { feedback } from '@/platform/feedback'
import { getUsabillaKey } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'

let lastKey: string | undefined

/** Starts the feedback service for the region. To be called whenever its record has arrived; another key starts anew. */
export function initializeUsabilla(): void {
  const key = getUsabillaKey()
  if (key && key !== lastKey)
    feedback.initialise(key, (error) => logSink.error(`Usabilla failed to load with error: ${error}`))
  lastKey = key
}
