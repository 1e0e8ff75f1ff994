/** Spread on what is pressed: what a screen reader adds to the label. */
export const hint = (text: string | undefined): object => ({ accessibilityHint: text })
