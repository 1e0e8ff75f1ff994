import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { closeKeyboard } from '@/platform/softKeyboard'

/**
 * At least as long as drawers and sheets take to slide, and dialogs to fade. Wait for this with a timer, not for the end
 * of the animation, which comes at once for those who have turned animations off.
 */
export const MOVEMENT = 300

// In a browser, a window that slides away takes no presses, except those of parts that ask for them.
const layer = { position: 'absolute', inset: 0, zIndex: 2, pointerEvents: 'auto' } as const

/**
 * Stops presses while a surface comes in or goes away. The second of two quick taps may press the same control again, such
 * as the one that opens and closes a sheet, or a dialog's button while it fades. And the system hands touches straight to
 * wheels and text fields. Render it after the surface, and keep it mounted for `MOVEMENT` after closing. It does not hold
 * up keyboards and screen readers. The keyboard on the screen closes, or it would cover the surface.
 */
export function PressShield({ isOpen }: { isOpen: boolean }) {
  const [wasOpen, setWasOpen] = useState(false)

  useEffect(() => {
    if (isOpen) closeKeyboard()
    const timer = setTimeout(() => setWasOpen(isOpen), MOVEMENT)
    return () => clearTimeout(timer)
  }, [isOpen])

  return isOpen === wasOpen ? null : <View style={layer} />
}
