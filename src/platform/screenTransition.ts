import { Platform } from 'react-native'

/** Phones report when a screen's transition has ended. In a browser there is no transition. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'

/**
 * For how many milliseconds a page that comes in takes no presses. Android puts it under the finger at once and slides
 * in only its picture, for up to 450 ms. iPhones ignore presses by themselves until a page has arrived, and browsers
 * have `dropSecondClick`.
 */
export const ARRIVAL = Platform.OS === 'android' ? 500 : 0
