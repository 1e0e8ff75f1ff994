import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Whether the phone's keyboard covers a part of the screen; false while nobody asks. Browsers do not tell. */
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
