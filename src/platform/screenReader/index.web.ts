/** Browsers do not reveal whether a screen reader is on, and React Native Web would always say yes. */
export const followScreenReader = (_listener: (isOn: boolean) => void) => (): void => undefined

/** Screen readers read an alert when it is added to the page, so this adds one and soon removes it. */
export function say(text: string): void {
  const alert = document.createElement('div')
  alert.role = 'alert'
  alert.textContent = text
  alert.style.cssText = 'position: fixed; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
  document.body.append(alert)
  setTimeout(() => alert.remove(), 1000)
}

type Announced = string | false | null | undefined

/** Browsers read alerts and live regions by themselves. */
export const useAlertAnnouncement = (_text: Announced): void => undefined
export const useAnnouncement = (_text: Announced, _isNewAtFirst?: boolean): void => undefined

/** Chooses the voice that reads the page out, and how the browser treats its words. */
export function speakIn(locale: string): void {
  document.documentElement.lang = locale
}
