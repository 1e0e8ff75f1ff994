import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'

/**
 * Returns a function for handlers that says whether the component's screen is focused. Outside a screen it says true.
 */
export function useFocusCheck(): () => boolean {
  const navigation = use(NavigationContext)
  return () => navigation?.isFocused() ?? true
}
