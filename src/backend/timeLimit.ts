import { NoAnswer } from './failures'

/** How long anybody waits for the backend, in milliseconds: for a read with all its retries, or for a payment. */
export const READ_LIMIT = 30_000
export const WRITE_LIMIT = 60_000

/**
 * Ends a wait after so many milliseconds, or when the caller's own signal says so. The race is needed beside the
 * signal: a step that does not look at it would go on for ever.
 */
export async function within<T>(
  limit: number,
  ask: (signal: AbortSignal) => Promise<T>,
  stop?: AbortSignal | null,
): Promise<T> {
  const waiting = new AbortController()
  let giveUp = () => {}
  const end = new Promise<never>((_, reject) => {
    giveUp = () => {
      reject(new NoAnswer())
      waiting.abort()
    }
  })
  const timer = setTimeout(giveUp, limit)
  stop?.addEventListener('abort', giveUp)
  if (stop?.aborted) giveUp()
  try {
    return await Promise.race([ask(waiting.signal), end])
  } finally {
    clearTimeout(timer)
    stop?.removeEventListener('abort', giveUp)
  }
}
