import { Dimensions, useWindowDimensions, type ScaledSize } from 'react-native'

export const windowSize = (): ScaledSize => Dimensions.get('window')
/** A browser's screen is the monitor; what is sized by it would be far too wide on a desk. */
export const screenSize = windowSize
export const useWindowSize: () => ScaledSize = useWindowDimensions
/** Both follow the window, which unlike a phone changes its size at any time. */
export const usePageWidth = (): number => useWindowSize().width
export const useScreenWidth = usePageWidth
