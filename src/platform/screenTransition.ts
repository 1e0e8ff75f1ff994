import { Platform } from 'react-native'

/** Phones report when a screen's transition has ended. In a browser there is no transition. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'

/**
 * For how many milliseconds a page that comes in takes no presses, by the kind of its navigator. Android puts a page
 * under the finger at once and slides in only its picture, for up to 450 ms. Tabs change without a movement, so they
 * only ignore the second press of a double press. iPhones ignore presses by themselves until a page has arrived, and
 * browsers have `dropSecondClick`.
 */
export const ARRIVAL: Partial<Record<string, number>> =
  Platform.OS === 'android' ? { stack: 500, tab: 300 } : {}
