/** Opens the identity provider's pages, outside the app. */
export type WebSession = {
  /** The address to which those pages redirect the shopper. */
  returnAddress: string
  /** Shows the page and returns the address that it redirected to, or undefined if the shopper closed it. */
  open(url: string): Promise<string | undefined>
  /** Visits a page that shows nothing and redirects back at once. */
  visit(url: string): Promise<void>
  /** Returns the text's SHA-256 hash as base64. */
  digest(text: string): Promise<string>
}
