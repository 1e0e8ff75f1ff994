import { use } from 'react'
import { StatusBar } from 'react-native'
import { SheetContext } from '@/navigation/service/useOpenEdges'
import { device } from '@/platform/device'
import { useIsDark } from '@/theme/darkMode'

/** Has the phone write its own bar so that it can be read above the screen. */
export function SystemBar() {
  const isDark = useIsDark()
  // There the bar stands above the sheet, on black. A tablet's sheets do not reach up to it.
  const isOnBlack = use(SheetContext) && !device.tablet
  return <StatusBar barStyle={isDark || isOnBlack ? 'light-content' : 'dark-content'} />
}
