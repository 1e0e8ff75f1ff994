/** Pages of the identity provider, outside of the app. */
export type WebSession = {
  /** Where such a page sends the shopper back to. */
  returnAddress: string
  /** Shows the page and gives the address with which it came back; nothing if the shopper closed it. */
  open(url: string): Promise<string | undefined>
  /** Calls a page that shows nothing and comes back at once. */
  visit(url: string): Promise<void>
  /** SHA-256 as base64. */
  digest(text: string): Promise<string>
}
