/** Spread on a view: while it is covered, screen readers and keys do not reach what it holds. */
export const inert = (isInert: boolean): object => ({
  accessibilityElementsHidden: isInert,
  importantForAccessibility: isInert ? 'no-hide-descendants' : 'auto',
})
