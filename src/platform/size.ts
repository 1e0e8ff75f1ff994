import { use } from 'react'
import { Dimensions, Platform, useWindowDimensions, type ScaledSize } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

export const windowSize = (): ScaledSize => Dimensions.get('window')
/**
 * Returns the size of the whole display, even if the app has only part of it. In a browser it returns the window's
 * size, because anything sized by a desktop monitor would be far too wide.
 */
export const screenSize = (): ScaledSize => Dimensions.get(Platform.OS === 'web' ? 'window' : 'screen')
export const useWindowSize: () => ScaledSize = useWindowDimensions

/**
 * Returns the width available to a page: the window without the side insets of a phone in landscape. It updates when
 * the window is resized or the phone is rotated.
 */
export function usePageWidth(): number {
  const insets = use(SafeAreaInsetsContext)
  return useWindowSize().width - (insets?.left ?? 0) - (insets?.right ?? 0)
}

const isLow = ({ height }: ScaledSize) => height < 500

/** Returns whether the window is as short as a phone in landscape, where fixed bars would leave no room to scroll. */
export const useIsLow = (): boolean => isLow(useWindowSize())

/**
 * Returns the window's width or, for a phone in landscape, the width that it has in portrait. Use it for sizes that are
 * computed only once: a phone that is started in landscape would otherwise keep those of a tablet.
 */
export function portraitWidth(): number {
  const window = windowSize()
  return isLow(window) ? Math.min(window.width, window.height) : window.width
}
