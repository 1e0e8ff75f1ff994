/** Scrolls a control fully into view when it gets keyboard focus. Browsers leave it clipped at the side of its list. */
function showWhole({ target }: FocusEvent): void {
  if (target instanceof HTMLElement && target.tabIndex >= 0 && target.matches(':focus-visible')) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  }
}

/**
 * Keeps the focus on a button that is disabled while it works. Otherwise tabbing would restart at the top of the page,
 * and a dialog that opens meanwhile could not return the focus. The button still reads as disabled, and its handlers
 * ignore presses.
 */
export function keepFocus(): void {
  addEventListener('focusin', showWhole)
  addEventListener('focusout', ({ target }) => {
    if (!(target instanceof HTMLButtonElement) || !target.disabled) return
    queueMicrotask(() => {
      // The focus may already have moved to an alert or to another screen.
      if (document.activeElement !== document.body) return
      target.disabled = false
      target.focus({ preventScroll: true })
    })
  })
}
