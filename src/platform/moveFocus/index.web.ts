export function moveFocus(view: unknown): void {
  if (!(view instanceof HTMLElement)) return
  // It is no control, only where the next Tab goes on from.
  view.tabIndex = -1
  view.style.outline = 'none'
  view.focus({ preventScroll: true })
}
