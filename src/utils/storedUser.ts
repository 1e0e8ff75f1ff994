import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { syncStore } from '@/platform/syncStore'
import { contextOf, lineOf, messageOf } from './logEntry'
import { logSink } from './logSink'

// The shopper who last signed in on this device. The record can be read at once, before the session has been checked.

export const USER_DATA_ID = 'USER_DATA_STORAGE_ID'
export const USER_DATA_KEY = 'USER_DATA'

/** Bypasses `logError`, which reads the stored user and would fail on a damaged record again and again. */
const logFailure = (message: string, failure: unknown, user: UserData | null) =>
  logSink.error(lineOf({ scope: 'Auth', message }), contextOf({ error: messageOf(failure) }, user))

export function setUserData(user: UserData): void {
  try {
    // The old record is removed first, so that a failed write does not leave the previous shopper behind.
    resetUserData()
    syncStore(USER_DATA_ID).set(USER_DATA_KEY, JSON.stringify(user))
  } catch (failure) {
    logFailure('Persisting user data failed', failure, getUserData())
  }
}

export function getUserData(): UserData | null {
  try {
    const text = syncStore(USER_DATA_ID).getString(USER_DATA_KEY)
    return text ? (JSON.parse(text) as UserData) : null
  } catch (failure) {
    logFailure('Failed to get user data', failure, null)
    return null
  }
}

export const resetUserData = (): void => void syncStore(USER_DATA_ID).remove(USER_DATA_KEY)
