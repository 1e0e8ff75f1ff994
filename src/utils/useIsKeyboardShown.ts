import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Returns whether the phone's keyboard is showing. It is always false while `isAsked` is false, and in browsers. */
export function useIsKeyboardShown(isAsked = true): boolean {
  const [isShown, setShown] = useState(false)
  useEffect(() => {
    if (!isAsked) return undefined
    const shown = Keyboard.addListener('keyboardDidShow', () => setShown(true))
    const hidden = Keyboard.addListener('keyboardDidHide', () => setShown(false))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [isAsked])
  return isAsked && isShown
}
