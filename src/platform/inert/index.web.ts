/** The browser's renderer does not know the page's own word for it. */
export const inert = (isInert: boolean): object => ({
  ref: (element: unknown) => {
    if (element instanceof HTMLElement) element.inert = isInert
  },
})
