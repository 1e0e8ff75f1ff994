import { use } from 'react'
import { Platform } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

/** What lies under the system's own bar at the top of the window. Browsers keep it to themselves. */
export function useStatusBarHeight(): number {
  const insets = use(SafeAreaInsetsContext)
  // An iPhone counts in some room below its notch.
  return Platform.OS === 'ios' ? 34 : (insets?.top ?? 0)
}
