/** The app's open screens, as the browser's back button steps through them. */
export type Steps = {
  /** Returns how many steps back are possible before the app is left. */
  count(): number
  /** Goes one step back. Returns false when the top screen refuses to close. */
  back(): boolean
  /** Whether the screen on top is a window over the others, which the Escape key closes. */
  isWindow(): boolean
  /** Calls the listener whenever the count may have changed. */
  listen(listener: () => void): void
}

export type BrowserHistory = { follow(steps: Steps): void }
