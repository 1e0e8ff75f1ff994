/** The outside service that asks shoppers what they think of the app. */
export type Feedback = {
  /**
   * Call this with the app's key before any form. The first call's `onFailure` runs for each form that fails to load.
   */
  initialise(appKey: string, onFailure: (error: string) => void): void
  /** Opens the service's form with this key, above everything else. */
  loadForm(formKey: string): void
}
