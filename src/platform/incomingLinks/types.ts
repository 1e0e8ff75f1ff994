/** Links that come from outside of the app. In the browser these are paths. */
export type IncomingLinks = {
  /** Returns the link that opened the app. Call it only once. */
  launch(): Promise<string | null>
  /** Listens for links that arrive while the app runs. Returns the function that unsubscribes. */
  listen(listener: (link: string) => void): () => void
}
