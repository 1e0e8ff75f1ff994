/** Spread on a button that stands for a choice: phones call its state "selected", the browser "pressed". */
export const chosen = (isChosen: boolean): object => ({
  accessibilityState: { selected: isChosen },
  'aria-pressed': isChosen,
})
