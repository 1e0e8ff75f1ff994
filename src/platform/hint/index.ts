/** Spread this on a pressable. A screen reader reads the text after the label. */
export const hint = (text: string | undefined): object => ({ accessibilityHint: text })

/** Spread on a `Touchable` whose label does not say all that it shows. The value is heard even where hints are off. */
export const hintWithValue = (text: string, value: string): object => ({
  accessibilityHint: text,
  accessibilityValue: { text: value },
})
