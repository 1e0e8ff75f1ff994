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

/** Since when Android cannot read a key's value, in milliseconds. */
const unreadSince = syncStore('secure-store-unread')
/** A value that could not be read for so many milliseconds is lost, if this start has also tried several times. */
const READ_PATIENCE = 60 * 60_000
const READ_ATTEMPTS = 4
const failedReads: Record<string, number> = {}

function noteUnread(key: string) {
  try {
    unreadSince.set(key, Date.now())
  } catch {
    // The storage is full, so the value is given up later.
  }
}

/**
 * Some Android phones lose the key that a value was encrypted with, and then fail to read it for ever. Unless the value is
 * given up, the app never learns whether somebody is signed in, and each start begins with an empty basket. An iPhone only
 * fails while it is locked.
 */
async function read(key: string): Promise<string | null> {
  try {
    const value = await getItemAsync(key)
    unreadSince.remove(key)
    failedReads[key] = 0
    return value
  } catch (failure) {
    const attempts = (failedReads[key] = (failedReads[key] ?? 0) + 1)
    const since = unreadSince.getNumber(key)
    if (since === undefined) noteUnread(key)
    const isOld = since !== undefined && Date.now() - since > READ_PATIENCE
    if (device.os !== 'android' || !isOld || attempts < READ_ATTEMPTS) throw failure
    await deleteItemAsync(key)
    unreadSince.remove(key)
    return null
  }
}

export const secureStore: SecureStore = {
  get: (key) => withoutOld(key).then(() => read(key)),
  set: (key, value) => withoutOld(key).then(() => setItemAsync(key, value)),
  remove: (key) => withoutOld(key).then(() => deleteItemAsync(key)),
}
