import type { KeyboardEvent } from 'react'

const steps = new Map([
  ['ArrowLeft', -1],
  ['ArrowRight', 1],
  [' ', 0],
])

/** An arrow key goes to the next tab and opens it. */
export const tabRow: object = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab]')]
    const step = steps.get(event.key)
    const at = tabs.findIndex((one) => one === event.target)
    // With another key it may be the browser's: Alt and an arrow go back or forward.
    if (step === undefined || at < 0 || event.altKey || event.ctrlKey || event.metaKey) return
    event.preventDefault()
    tabs[at + step]?.focus()
    tabs[at + step]?.click()
  },
}
/** The Tab key stops only at the active tab, even though that one cannot be pressed. */
export const tab = (isActive: boolean): object => ({ tabIndex: isActive ? 0 : -1 })
