/** Spread this on a pressable. A screen reader reads the value after the label, and the hint last, unless hints are off. */
export const hint = (text: string | undefined, value?: string): object => ({
  accessibilityHint: text,
  ...(value && { accessibilityValue: { text: value } }),
})
