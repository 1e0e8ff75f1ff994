const focusBefore = new WeakMap<HTMLElement, Element | null>()

/** What is covered loses the focus. It gets it back, or keys would begin anew at the top of the page. */
function cover(element: HTMLElement, isInert: boolean): void {
  if (element.inert === isInert) return
  const { activeElement, body } = document
  if (isInert) focusBefore.set(element, activeElement)
  element.inert = isInert
  const before = focusBefore.get(element)
  if (!isInert && activeElement === body && before instanceof HTMLElement && element.contains(before)) {
    before.focus({ preventScroll: true })
  }
}

/** The browser's renderer does not know the page's own word for it. */
export const inert = (isInert: boolean): object => ({
  ref: (element: unknown) => {
    if (element instanceof HTMLElement) cover(element, isInert)
  },
})
