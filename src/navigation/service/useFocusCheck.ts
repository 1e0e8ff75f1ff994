import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'

/** For handlers: asks whether the screen around the component is the focused one. Where there is none, it is. */
export function useFocusCheck(): () => boolean {
  const navigation = use(NavigationContext)
  return () => navigation?.isFocused() ?? true
}
