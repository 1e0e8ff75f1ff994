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
   * Resolves when the last page is out of the way. On an iPhone that is later than the end of `open` or `visit`. If a sheet of
   * the app were to close together with such a page, it would stay, and no other would open or close any more.
   */
  hasClosed?(): Promise<void>
  /**
   * Calls `take` with the addresses of pages that `open` no longer waits for. On Android a page also counts as closed when
   * the shopper makes it small, and the system may end the app while they look up a password. Returns the function that
   * unsubscribes. A browser's page cannot outlive the wait.
   */
  onLateReturn?(take: (address: string) => void): () => void
  /**
   * Call this when a page of the app is touched, but not for alerts and notices, which may lie above the sign-in page. An
   * iPhone asks the shopper before it shows that page. If the phone is locked meanwhile, the question is gone for good and
   * nobody is told. The touch proves that nothing covers the app, and so ends the wait.
   */
  noteTouch?(): void
  /** Visits a page that shows nothing and redirects back at once. */
  visit(url: string): Promise<void>
  /** Returns the text's SHA-256 hash as base64. */
  digest(text: string): Promise<string>
}
