import type { KeyboardEvent } from 'react'

/**
 * React Native Web leaves Enter on a link and Space on a checkbox to the browser, which handles them only for real
 * links and checkboxes. This uses the capture handler, because the library would replace a plain `onKeyDown`.
 */
export const pressKey = (key: 'Enter' | ' ', press: () => void): object => ({
  onKeyDownCapture: (event: KeyboardEvent) => {
    if (event.key !== key || event.target !== event.currentTarget) return
    event.preventDefault()
    // Repeats are ignored, or a held key would go back through several screens.
    if (!event.repeat) press()
  },
})
