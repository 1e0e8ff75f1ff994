import { use } from 'react'
import { StatusBar } from 'react-native'
import { SheetContext } from '@/navigation/service/useOpenEdges'
import { device } from '@/platform/device'
import { useIsDark } from '@/theme/darkMode'

/** Sets the style of the status bar, so that it is readable above the screen. */
export function SystemBar() {
  const isDark = useIsDark()
  // Above a phone's sheet the status bar is on black. A tablet's sheets do not reach the bar.
  const isOnBlack = use(SheetContext) && !device.tablet
  return <StatusBar barStyle={isDark || isOnBlack ? 'light-content' : 'dark-content'} />
}
