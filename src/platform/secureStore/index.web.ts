import type { SecureStore } from './types'

/**
 * A browser has no store that only one app can read. This one serves the sandbox; it is read afresh each time,
 * because a second tab may have replaced a token that works only once.
 */
export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(key),
  set: async (key, value) => localStorage.setItem(key, value),
  remove: async (key) => localStorage.removeItem(key),
  onRemovedElsewhere(removed, run) {
    const hear = ({ key, newValue }: StorageEvent) => void (key === removed && newValue === null && run())
    addEventListener('storage', hear)
    return () => removeEventListener('storage', hear)
  },
}
