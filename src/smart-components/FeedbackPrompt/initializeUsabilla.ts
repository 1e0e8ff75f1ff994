import { feedback } from '@/platform/feedback'
import { getUsabillaKey } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'

let lastKey: string | undefined

/** Starts the feedback service for the region. Call it whenever the region's config arrives; a new key restarts it. */
export function initializeUsabilla(): void {
  const key = getUsabillaKey()
  if (key && key !== lastKey)
    feedback.initialise(key, (error) => logSink.error(`Usabilla failed to load with error: ${error}`))
  lastKey = key
}
