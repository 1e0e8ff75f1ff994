import { createMMKV, type MMKV } from 'react-native-mmkv'

const stores = new Map<string, MMKV>()

/** The fast synchronous store. One instance per id: listeners hear only what their own instance writes. */
export function syncStore(id: string): MMKV {
  const store = stores.get(id) ?? createMMKV({ id })
  stores.set(id, store)
  return store
}
