import { get, remove, save } from '@/platform/asyncStore'
import { logError } from '@/utils/log'

export const TOTAL_APP_OPENS_ID_KEY = 'total-app-opens'
export const FEEDBACK_ID_KEY = 'feedback-status'
/** The stored value that means the shopper has been asked. */
export const FEEDBACK_FLAG_VALUE = 'no-show'

const failed = (error: unknown) => {
  logError({ scope: 'Feedback', message: 'The memory of the feedback prompt failed', error })
  return false
}

/** Reads how often the app has returned to the foreground, starting at 1. Gives null if storage cannot be read. */
export const getTotalAppOpens = (): Promise<number | null> =>
  get(TOTAL_APP_OPENS_ID_KEY).then(
    (count) => parseInt(count ?? '', 10) || 1,
    (error: unknown) => {
      failed(error)
      return null
    },
  )

// The write functions resolve to false if storage fails.
export const saveTotalAppOpens = (count: number): Promise<boolean> =>
  save(TOTAL_APP_OPENS_ID_KEY, String(count)).then(() => true, failed)
export const removeTotalAppOpens = (): Promise<boolean> =>
  remove(TOTAL_APP_OPENS_ID_KEY).then(() => true, failed)

/** Tells whether the shopper has been asked. Rejects if storage fails. */
export const getFeedbackStatus = (): Promise<boolean> =>
  get(FEEDBACK_ID_KEY).then((status) => status === FEEDBACK_FLAG_VALUE)
export const setFeedbackNoShow = (): Promise<boolean> =>
  save(FEEDBACK_ID_KEY, FEEDBACK_FLAG_VALUE).then(() => true, failed)
export const resetFeedbackStatus = (): Promise<boolean> => remove(FEEDBACK_ID_KEY).then(() => true, failed)
