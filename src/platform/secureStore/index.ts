import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import { syncStore } from '../syncStore'
import type { SecureStore } from './types'

/** The keys that this installation has emptied. Unlike the texts, they go when the app is deleted. */
const emptied = syncStore('secure-store')
const emptying: Record<string, Promise<void>> = {}

/** An iPhone keeps the texts of a deleted app: whoever installed it next would be signed in as the shopper before. */
const withoutOld = (key: string) =>
  (emptying[key] ??= emptied.contains(key)
    ? Promise.resolve()
    : deleteItemAsync(key).then(
        () => emptied.set(key, true),
        (reason) => {
          // Not to be had while the phone is locked. Next time it may be.
          delete emptying[key]
          throw reason
        },
      ))

export const secureStore: SecureStore = {
  get: (key) => withoutOld(key).then(() => getItemAsync(key)),
  set: (key, value) => withoutOld(key).then(() => setItemAsync(key, value)),
  remove: (key) => withoutOld(key).then(() => deleteItemAsync(key)),
}
