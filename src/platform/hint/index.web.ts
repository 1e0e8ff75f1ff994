const describe = (text: string | undefined) => (element: unknown) => {
  if (!(element instanceof HTMLElement)) return
  if (text) element.setAttribute('aria-description', text)
  else element.removeAttribute('aria-description')
}

/** The browser's renderer drops hints, so the page's element is told itself. */
export const hint = (text: string | undefined): object => ({ ref: describe(text) })

/** A browser's button has no value, so that goes before the hint. */
export const hintWithValue = (text: string, value: string): object => ({
  accessibilityHint: `${value}. ${text}`,
})
