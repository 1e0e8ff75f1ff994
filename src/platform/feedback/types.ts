/** The outside service that asks shoppers what they think of the app. */
export type Feedback = {
  /** Starts it with the key of the app, before any form. The first `onFailure` hears of each form that does not load. */
  initialise(appKey: string, onFailure: (error: string) => void): void
  /** Opens the service's own form of that key, above everything else. */
  loadForm(formKey: string): void
}
