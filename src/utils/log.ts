import { useMemo } from 'react'
import { useAuthentication } from './authentication'
import { contextOf, lineOf, messageOf, type LogEntry } from './logEntry'
import { logSink } from './logSink'
import { getUserData } from './storedUser'

export { messageOf }

/** Builds the context of a log line. It uses the stored user, so it also works outside the authentication context. */
export const createLog = (userIdHash: string | null | undefined, fields: object) =>
  contextOf(fields, getUserData(), userIdHash)

export const logInfo = (entry: LogEntry, userIdHash?: string | null): void =>
  logSink.info(lineOf(entry), createLog(userIdHash, entry.meta ?? {}))

export const logWarn = (entry: LogEntry, userIdHash?: string | null): void =>
  logSink.warn(lineOf(entry), createLog(userIdHash, entry.meta ?? {}))

export const logError = ({ error, ...entry }: LogEntry, userIdHash?: string | null): void =>
  logSink.error(
    lineOf(entry),
    createLog(userIdHash, { ...entry.meta, error: error === undefined ? undefined : messageOf(error) }),
  )

export function useLogger() {
  const hash = useAuthentication().user?.ochIdHash
  // This is memoised by hand because effects depend on these functions and must not run again on every render.
  return useMemo(
    () => ({
      info: (entry: LogEntry) => logInfo(entry, hash),
      warn: (entry: LogEntry) => logWarn(entry, hash),
      error: (entry: LogEntry) => logError(entry, hash),
    }),
    [hash],
  )
}
