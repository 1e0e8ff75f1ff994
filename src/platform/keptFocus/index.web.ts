/**
 * A button that is off while it works would lose the focus, and keys begin anew at the top of the page. It gets it back,
 * and what opens meanwhile can give it back too. It still reads as disabled, and its handlers take no press.
 */
export function keepFocus(): void {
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
