import { Dimensions, useWindowDimensions, type ScaledSize } from 'react-native'

export const windowSize = (): ScaledSize => Dimensions.get('window')
/** The whole display, also where the app has only a part of it. */
export const screenSize = (): ScaledSize => Dimensions.get('screen')
export const useWindowSize: () => ScaledSize = useWindowDimensions

const startWindow = windowSize().width
/** For what fills the window from side to side: its width when the app started. */
export const usePageWidth = (): number => startWindow

const startWidth = screenSize().width
/** Of the display as it was held when the app started. */
export const useScreenWidth = (): number => startWidth
