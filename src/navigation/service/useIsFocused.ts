import { NavigationContext } from '@react-navigation/native'
import { use, useSyncExternalStore } from 'react'

/** Whether the component's screen is focused. Outside a screen it is true. */
export function useIsFocused(): boolean {
  const navigation = use(NavigationContext)
  const listen = (onChange: () => void) => {
    const stopFocus = navigation?.addListener('focus', onChange)
    const stopBlur = navigation?.addListener('blur', onChange)
    return () => {
      stopFocus?.()
      stopBlur?.()
    }
  }
  return useSyncExternalStore(listen, () => navigation?.isFocused() ?? true)
}
