import { NoAnswer } from './failures'

/** The app waits this many milliseconds for the backend: for a read with all its retries, and for a write. */
export const READ_LIMIT = 30_000
export const WRITE_LIMIT = 60_000

/** Waits for so many milliseconds. */
export const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time))

/** The pause after so many failures in a row, in milliseconds: 10 seconds, then 20, and so on, up to 160. */
export const retryPause = (failures: number): number => 5000 * 2 ** Math.min(failures, 5)

/**
 * Runs `ask`, and rejects with `NoAnswer` after `limit` milliseconds or when `stop` aborts. The signal given to `ask`
 * aborts then too, but the race is still needed, because work that ignores the signal might never end.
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
