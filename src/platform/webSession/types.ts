/** Opens the identity provider's pages, outside the app. */
export type WebSession = {
  /** The address to which those pages redirect the shopper. */
  returnAddress: string
  /**
   * Shows the page and returns the address that it redirected to, or undefined if the shopper closed it. Call this directly
   * from the press: Safari opens no window later. `makeAddress` may take its time.
   */
  open(makeAddress: () => Promise<string>): Promise<string | undefined>
  /**
   * Calls `take` with the addresses of pages that `open` no longer waits for. On Android a page also counts as closed when
   * the shopper makes it small, and the system may end the app while they look up a password. Returns the function that
   * unsubscribes. A browser's page cannot outlive the wait.
   */
  onLateReturn?(take: (address: string) => void): () => void
  /** Visits a page that shows nothing and redirects back at once. */
  visit(url: string): Promise<void>
  /** Returns the text's SHA-256 hash as base64. */
  digest(text: string): Promise<string>
}
