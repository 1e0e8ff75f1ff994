import { get, remove, save } from '@/platform/asyncStore'
import { logError } from '@/utils/log'

/** The storage key for the campaign and link of the last redirect that may happen only once. */
export const REDIRECT_ID_KEY = 'redirect'

const failed = (error: unknown) => {
  logError({ scope: 'Redirect', message: 'The memory of the last redirect failed', error })
  return false
}

// This and the following functions resolve to false when storage fails.
export const hasRedirectedId = (id: string): Promise<boolean> =>
  get(REDIRECT_ID_KEY).then((last) => last === id, failed)
export const hasRedirectedKey = (): Promise<boolean> => get(REDIRECT_ID_KEY).then((id) => id !== null, failed)
export const saveToRedirected = (id: string): Promise<boolean> =>
  save(REDIRECT_ID_KEY, id).then(() => true, failed)
export const resetRedirected = (): Promise<boolean> => remove(REDIRECT_ID_KEY).then(() => true, failed)
