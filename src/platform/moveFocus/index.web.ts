export function moveFocus(view: unknown): void {
  if (!(view instanceof HTMLElement)) return
  // The view is not a control. It only marks the point from which the next Tab continues.
  view.tabIndex = -1
  view.style.outline = 'none'
  view.focus({ preventScroll: true })
}
