/** Browsers keep it to themselves; their renderer would always say yes. */
export const followScreenReader = (_listener: (isOn: boolean) => void) => (): void => undefined

/** An alert is read out when it comes into the page, which this one leaves again at once. */
export function say(text: string): void {
  const alert = document.createElement('div')
  alert.role = 'alert'
  alert.textContent = text
  alert.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
  document.body.append(alert)
  setTimeout(() => alert.remove(), 1000)
}

/** Browsers know live regions. */
export const announce = (_text: string): void => undefined

/** Chooses the voice that reads the page out, and how the browser treats its words. */
export function speakIn(locale: string): void {
  document.documentElement.lang = locale
}
