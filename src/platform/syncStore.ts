import { createMMKV, type MMKV } from 'react-native-mmkv'

const stores = new Map<string, MMKV>()

/**
 * Returns the fast synchronous storage. There is one instance per id, as listeners see only their own instance's
 * writes.
 */
export function syncStore(id: string): MMKV {
  const store = stores.get(id) ?? createMMKV({ id })
  stores.set(id, store)
  return store
}
