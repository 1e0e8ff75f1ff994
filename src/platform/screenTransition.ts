import { Platform } from 'react-native'

/** Phones report when a screen's transition has ended. In a browser there is no transition. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'

/**
 * For how many milliseconds a page that comes in takes no touches. Android puts a page under the finger at once and
 * slides in only its picture, so the second press of a double press would reach it. Not longer than that: a scroll that
 * begins meanwhile is lost too, and the page looks as if it had arrived well before its picture rests. iPhones ignore
 * touches by themselves until a page has arrived, and browsers have `dropSecondClick`.
 */
export const ARRIVAL = Platform.OS === 'android' ? 300 : 0
