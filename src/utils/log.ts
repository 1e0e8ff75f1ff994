import { useMemo } from 'react'
import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { syncStore } from '@/platform/syncStore'
import { useAuthentication } from './authentication'
import { getUniqueId } from './device'
import { logSink } from './logSink'

type LogEntry = {
  scope: string
  message: string
  meta?: Record<string, unknown>
  /** Read by the error level only: what was thrown, of which the message is told, or a text. */
  error?: unknown
}

export const USER_DATA_ID = 'USER_DATA_STORAGE_ID'
export const USER_DATA_KEY = 'USER_DATA'

/** Nothing but the message: an error may also hold what was sent. */
export const messageOf = (failure: unknown): string =>
  failure instanceof Error ? failure.message : String(failure)

const line = ({ scope, message }: LogEntry) => `[${scope}]: ${message}`

const context = (fields: object, user: UserData | null, userIdHash?: string | null) => ({
  ...fields,
  userId: userIdHash ?? user?.ochIdHash ?? 'guest',
  deviceId: getUniqueId(),
  userEmail: user ? user.email : 'guest',
})

/** What every line carries. The stored user names the shopper where nobody can ask the authentication context. */
export const createLog = (userIdHash: string | null | undefined, fields: object) =>
  context(fields, getUserData(), userIdHash)

export const logInfo = (entry: LogEntry, userIdHash?: string | null): void =>
  logSink.info(line(entry), createLog(userIdHash, entry.meta ?? {}))

export const logWarn = (entry: LogEntry, userIdHash?: string | null): void =>
  logSink.warn(line(entry), createLog(userIdHash, entry.meta ?? {}))

export const logError = ({ error, ...entry }: LogEntry, userIdHash?: string | null): void =>
  logSink.error(
    line(entry),
    createLog(userIdHash, { ...entry.meta, error: error === undefined ? undefined : messageOf(error) }),
  )

export function useLogger() {
  const hash = useAuthentication().user?.ochIdHash
  // By hand: effects list these functions as dependencies and must not run again with every render.
  return useMemo(
    () => ({
      info: (entry: LogEntry) => logInfo(entry, hash),
      warn: (entry: LogEntry) => logWarn(entry, hash),
      error: (entry: LogEntry) => logError(entry, hash),
    }),
    [hash],
  )
}

export function setUserData(user: UserData): void {
  try {
    // Removed first, so that a failed write leaves nobody's name and not the last shopper's.
    resetUserData()
    syncStore(USER_DATA_ID).set(USER_DATA_KEY, JSON.stringify(user))
  } catch (failure) {
    logError({ scope: 'Auth', message: 'Persisting user data failed', error: failure })
  }
}

export function getUserData(): UserData | null {
  try {
    const text = syncStore(USER_DATA_ID).getString(USER_DATA_KEY)
    return text ? (JSON.parse(text) as UserData) : null
  } catch (failure) {
    // Not through logError, which would read the damaged record again.
    const entry = { scope: 'Auth', message: 'Failed to get user data' }
    logSink.error(line(entry), context({ error: messageOf(failure) }, null))
    return null
  }
}

export const resetUserData = (): void => void syncStore(USER_DATA_ID).remove(USER_DATA_KEY)
