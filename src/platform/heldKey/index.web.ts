function drop(event: KeyboardEvent): void {
  const isPress = event.key === 'Enter' && !(event.target instanceof HTMLTextAreaElement)
  if (!event.repeat || !(isPress || event.key === 'Escape')) return
  event.preventDefault()
  event.stopImmediatePropagation()
}

/**
 * Makes a held Enter or Escape one press. Browsers repeat them, and each repeat would press a button or close a layer
 * again. Call it before anything else listens to keys.
 */
export const dropKeyRepeats = (): void => addEventListener('keydown', drop, true)
