/** The outside service that asks shoppers what they think of the app. */
export type Feedback = {
  /** Opens the service's own form of that key, above everything else. */
  loadForm(formKey: string): void
}
