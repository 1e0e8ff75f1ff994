/** Texts that only this app may read: tokens and session values stand nowhere else. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
  /** Does the work while no other tab of the browser works on the same text. Phones have no tabs. */
  withLock?<T>(key: string, work: () => Promise<T>): Promise<T>
  /** Runs when another tab of the browser has removed a text. Phones have none. Returns how to stop. */
  onRemovedElsewhere?(key: string, run: () => void): () => void
}
