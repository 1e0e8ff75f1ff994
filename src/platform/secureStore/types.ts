/** Texts that only this app may read: tokens and session values stand nowhere else. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
  /** Runs when another tab of the browser has removed a text. Phones have none. Returns how to stop. */
  onRemovedElsewhere?(key: string, run: () => void): () => void
}
