/** Returns the accessibility props for a button that is a choice: "selected" on phones, "pressed" in the browser. */
export const chosen = (isChosen: boolean): object => ({
  accessibilityState: { selected: isChosen },
  'aria-pressed': isChosen,
})
