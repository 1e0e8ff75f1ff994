const describe = (text: string | undefined) => (element: unknown) => {
  if (!(element instanceof HTMLElement)) return
  if (text) element.setAttribute('aria-description', text)
  else element.removeAttribute('aria-description')
}

/** The browser's renderer drops hints, so the page's element is told itself. */
export const hint = (text: string | undefined): object => ({ ref: describe(text) })
