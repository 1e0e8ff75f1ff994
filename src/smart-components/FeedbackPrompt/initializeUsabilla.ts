import { feedback } from '@/platform/feedback'
import { getUsabillaFormKey, getUsabillaKey } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'

/** A country without keys has no survey. */
export const hasSurvey = (): boolean => Boolean(getUsabillaKey() && getUsabillaFormKey())

let lastKey: string | undefined

/** Starts the feedback service for the region. Call it whenever the region's config arrives; a new key restarts it. */
export function initializeUsabilla(): void {
  const key = getUsabillaKey()
  if (key && key !== lastKey)
    feedback.initialise(key, (error) => logSink.error(`Usabilla failed to load with error: ${error}`))
  lastKey = key
}
