import { useEffect, useState } from 'react'
import { View } from 'react-native'

/** At least as long as drawers and sheets take to slide, and dialogs to fade. */
const MOVEMENT = 300

const layer = { position: 'absolute', inset: 0, zIndex: 2 } as const

/**
 * Stops presses while a surface comes in or goes away. Otherwise the second of two quick presses would close what the
 * first one has opened, press a button that has just slid under the finger, or reach what lies beneath. Render it after
 * the surface. It does not hold up keyboards and screen readers.
 */
export function PressShield({ isOpen }: { isOpen: boolean }) {
  const [wasOpen, setWasOpen] = useState(false)

  // This is a timer, because animations end at once for those who have turned them off.
  useEffect(() => {
    const timer = setTimeout(() => setWasOpen(isOpen), MOVEMENT)
    return () => clearTimeout(timer)
  }, [isOpen])

  return isOpen === wasOpen ? null : <View style={layer} />
}
