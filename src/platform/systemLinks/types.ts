/** What is no page of this app: the system's browser, telephone or mail. */
export type SystemLinks = {
  /** May reject. */
  open(link: string): Promise<void>
  /** Whether anything on this device takes such links. May reject. */
  canOpen(link: string): Promise<boolean>
}
