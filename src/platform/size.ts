import { use } from 'react'
import { Dimensions, Platform, useWindowDimensions, type ScaledSize } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

export const windowSize = (): ScaledSize => Dimensions.get('window')
/**
 * The whole display, also where the app has only a part of it. A browser's would be the monitor, and what is sized by it
 * far too wide on a desk.
 */
export const screenSize = (): ScaledSize => Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen')
export const useWindowSize: () => ScaledSize = useWindowDimensions

/**
 * What a page has from side to side: the window without what is cut out of a phone that is held sideways. It changes when
 * the window does, and when a phone is turned.
 */
export function usePageWidth(): number {
  const insets = use(SafeAreaInsetsContext)
  return useWindowSize().width - (insets?.left ?? 0) - (insets?.right ?? 0)
}

/** A phone on its side, where nothing would be left for what scrolls between all that stays. */
export const useIsLow = (): boolean => useWindowSize().height < 500
