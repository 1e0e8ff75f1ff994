/** Stores strings that only this app may read. Tokens and session values are stored nowhere else. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
  /** Runs `work` while no other browser tab works on the same key. Phones have no tabs and leave this out. */
  withLock?<T>(key: string, work: () => Promise<T>): Promise<T>
  /** Calls `run` when another browser tab has removed the key. Returns the function that unsubscribes. */
  onRemovedElsewhere?(key: string, run: () => void): () => void
}
