import { Platform } from 'react-native'

/** Phones report when a screen's transition has ended. In a browser there is no transition. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'
