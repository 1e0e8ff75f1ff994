import { use } from 'react'
import { Platform } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

/** Returns the height of the system's status bar. Browsers do not report it. */
export function useStatusBarHeight(): number {
  const insets = use(SafeAreaInsetsContext)
  // An iPhone's top inset includes some extra room below its notch, so a fixed height is used there.
  return Platform.OS === 'ios' ? 34 : (insets?.top ?? 0)
}
