import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import { syncStore } from '../syncStore'
import type { SecureStore } from './types'

/** The keys that this installation has emptied. Unlike the texts, they go when the app is deleted. */
const emptied = syncStore('secure-store')
const emptying: Record<string, Promise<void>> = {}

async function empty(key: string) {
  try {
    await deleteItemAsync(key)
  } catch (failure) {
    // Another time it may work.
    delete emptying[key]
    throw failure
  }
  try {
    emptied.set(key, true)
  } catch {
    // This store is full. The next start empties the key again, and the shopper signs in once more.
  }
}

/** An iPhone keeps the texts of a deleted app: whoever installed it next would be signed in as the shopper before. */
const withoutOld = (key: string) => (emptying[key] ??= emptied.contains(key) ? Promise.resolve() : empty(key))

export const secureStore: SecureStore = {
  get: (key) => withoutOld(key).then(() => getItemAsync(key)),
  set: (key, value) => withoutOld(key).then(() => setItemAsync(key, value)),
  remove: (key) => withoutOld(key).then(() => deleteItemAsync(key)),
}
