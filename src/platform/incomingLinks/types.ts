/** Links that come from outside of the app. */
export type IncomingLinks = {
  /** The one that opened it. To be asked once. */
  launch(): Promise<string | null>
  /** Those that come while it runs; returns how to stop. */
  listen(listener: (link: string) => void): () => void
}
