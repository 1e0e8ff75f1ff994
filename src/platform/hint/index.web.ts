const describe = (text: string | undefined) => (element: unknown) => {
  if (!(element instanceof HTMLElement)) return
  if (text) element.setAttribute('aria-description', text)
  else element.removeAttribute('aria-description')
}

/**
 * React Native Web drops hints, so this sets the description on the DOM element directly. A button in a browser has no
 * value, so that becomes a part of the description.
 */
export const hint = (text: string | undefined, value?: string): object => ({
  ref: describe([value, text].filter(Boolean).join('. ')),
})
