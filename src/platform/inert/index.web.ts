const focusBefore = new WeakMap<HTMLElement, Element | null>()

/** An inert element loses the focus. We restore it afterwards, or tabbing would restart at the top of the page. */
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

/** React Native Web does not pass on the `inert` attribute, so it is set through a ref. */
export const inert = (isInert: boolean): object => ({
  ref: (element: unknown) => {
    if (element instanceof HTMLElement) cover(element, isInert)
  },
})
