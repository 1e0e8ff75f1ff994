/** Opens links outside the app, in the system's browser, phone or mail app. */
export type SystemLinks = {
  /** May reject. */
  open(link: string): Promise<void>
  /** Opens a web address in the browser, even if this app claims it. Rejects when there is no browser. */
  browse(link: string): Promise<void>
  /** Whether anything on this device takes such links. May reject. */
  canOpen(link: string): Promise<boolean>
}
