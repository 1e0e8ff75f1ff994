import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import { device } from '../device'
import { syncStore } from '../syncStore'
import type { SecureStore } from './types'

/** Records the keys that this installation has cleared. Unlike the keychain, this is erased when the app is deleted. */
const emptied = syncStore('secure-store')
const emptying: Record<string, Promise<void>> = {}

async function empty(key: string) {
  try {
    await deleteItemAsync(key)
  } catch (failure) {
    // The next call tries again.
    delete emptying[key]
    throw failure
  }
  try {
    emptied.set(key, true)
  } catch {
    // The storage is full. The next start clears the key again, and the shopper has to sign in once more.
  }
}

/**
 * Clears a key before its first use. iOS keeps the keychain of a deleted app, so whoever installed it next would be
 * signed in as the previous shopper. Android deletes the store together with the app, and cannot clear a key while the
 * phone is full.
 */
const withoutOld = (key: string) =>
  (emptying[key] ??= device.os === 'android' || emptied.contains(key) ? Promise.resolve() : empty(key))

export const secureStore: SecureStore = {
  get: (key) => withoutOld(key).then(() => getItemAsync(key)),
  set: (key, value) => withoutOld(key).then(() => setItemAsync(key, value)),
  remove: (key) => withoutOld(key).then(() => deleteItemAsync(key)),
}
