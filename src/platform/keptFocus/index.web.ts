/** Browsers leave a control cut at the side of its list when a key gets there. */
function showWhole({ target }: FocusEvent): void {
  if (target instanceof HTMLElement && target.tabIndex >= 0 && target.matches(':focus-visible')) {
    target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
  }
}

/**
 * A button that is off while it works would lose the focus, and keys begin anew at the top of the page. It gets it back,
 * and what opens meanwhile can give it back too. It still reads as disabled, and its handlers take no press.
 */
export function keepFocus(): void {
  addEventListener('focusin', showWhole)
  addEventListener('focusout', ({ target }) => {
    if (!(target instanceof HTMLButtonElement) || !target.disabled) return
    queueMicrotask(() => {
      // It may have gone on, to an alert or to another screen.
      if (document.activeElement !== document.body) return
      target.disabled = false
      target.focus({ preventScroll: true })
    })
  })
}
