import type { SecureStore } from './types'

/** How long a tab waits for another to finish, in milliseconds. */
const LOCK_LIMIT = 15_000
/** A tab's write reaches the others a moment later, so the lock is held for this many milliseconds more. */
const LOCK_RELEASE_DELAY = 200

/**
 * A browser has no secure storage, so this version is meant for the sandbox. It reads the value each time, because a
 * second tab may have replaced a single-use token.
 */
export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  withLock(key, work) {
    // Browsers offer locks to secure origins only.
    if (!navigator.locks) return work()
    return new Promise((resolve, reject) => {
      const hold = async () => {
        await work().then(resolve, reject)
        await new Promise((settled) => setTimeout(settled, LOCK_RELEASE_DELAY))
      }
      navigator.locks.request(key, { signal: AbortSignal.timeout(LOCK_LIMIT) }, hold).catch(reject)
    })
  },
  onRemovedElsewhere(removed, run) {
    const hear = ({ key, newValue }: StorageEvent) => void (key === removed && newValue === null && run())
    addEventListener('storage', hear)
    return () => removeEventListener('storage', hear)
  },
}
