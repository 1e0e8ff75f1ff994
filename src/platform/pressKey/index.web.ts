import type { KeyboardEvent } from 'react'

/**
 * The browser's renderer leaves Enter on a link and Space on a box to the page, which knows them from real links and
 * boxes only. Its own handler would replace a plain "onKeyDown".
 */
export const pressKey = (key: 'Enter' | ' ', press: () => void): object => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== key || event.target !== event.currentTarget) return
    event.preventDefault()
    // Held down, it would go back through several screens.
    if (!event.repeat) press()
  },
})
