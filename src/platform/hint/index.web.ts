const describe = (text: string | undefined) => (element: unknown) => {
  if (!(element instanceof HTMLElement)) return
  if (text) element.setAttribute('aria-description', text)
  else element.removeAttribute('aria-description')
}

/** React Native Web drops hints, so this sets the description on the DOM element directly. */
export const hint = (text: string | undefined): object => ({ ref: describe(text) })

/** A browser's button has no value, so the value is put before the hint. */
export const hintWithValue = (text: string, value: string): object => ({
  accessibilityHint: `${value}. ${text}`,
})
