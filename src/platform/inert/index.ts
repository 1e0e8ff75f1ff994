/** Spread this on a view. While it is inert, screen readers and the keyboard cannot reach its content. */
export const inert = (isInert: boolean): object => ({
  accessibilityElementsHidden: isInert,
  importantForAccessibility: isInert ? 'no-hide-descendants' : 'auto',
  // Otherwise the native view would exist only while it is inert, and its children would be moved in and out of it. A
  // text field loses the keyboard when that happens, and Android remounts the pages of every navigator.
  collapsable: false,
})
