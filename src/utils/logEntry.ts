import type { UserDataFragment as UserData } from '@/backend/documents/GetUserData.generated'
import { getUniqueId } from './device'

// The format of a log line. It has a file of its own because log.ts reads the stored user, and storedUser.ts logs.

export type LogEntry = {
  scope: string
  message: string
  meta?: Record<string, unknown>
  /** Only the error level reads this: a text, or a thrown error, whose message is logged. */
  error?: unknown
}

/** Returns only the message, because an error may also hold the data that was sent. */
export const messageOf = (failure: unknown): string =>
  failure instanceof Error ? failure.message : String(failure)

export const lineOf = ({ scope, message }: LogEntry): string => `[${scope}]: ${message}`

export const contextOf = (fields: object, user: UserData | null, userIdHash?: string | null) => ({
  ...fields,
  userId: userIdHash ?? user?.ochIdHash ?? 'guest',
  deviceId: getUniqueId(),
  userEmail: user ? user.email : 'guest',
})
