/** Spread on a view: while it is covered, screen readers and keys do not reach what it holds. */
export const inert = (isInert: boolean): object => ({
  accessibilityElementsHidden: isInert,
  importantForAccessibility: isInert ? 'no-hide-descendants' : 'auto',
  // Else the phone would make this view only while it is covered, and move into it and out again all that it holds: a
  // field loses the keyboard by that, and Android takes down the pages of each navigator and puts them up anew.
  collapsable: false,
})
