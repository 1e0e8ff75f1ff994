import { Platform } from 'react-native'

/** Phones report when a screen's transition has ended. In a browser there is no transition. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'

/** Up to version 18, iPhones ignore touches by themselves until a page has arrived. */
const ignoresTouches = Platform.OS === 'ios' && Number.parseInt(String(Platform.Version)) < 26

/**
 * For how many milliseconds a page that was opened by a press takes no touches. Phones put a page under the finger at
 * once and slide in only its picture, so the second press of a double press would reach it. Not longer than that: a
 * scroll that begins meanwhile is lost too, and the page looks as if it had arrived well before its picture rests.
 * Browsers have `dropSecondClick`.
 */
export const ARRIVAL = Platform.OS === 'web' || ignoresTouches ? 0 : 300

/** The shopper can swipe a page away, and scroll the one beneath before the app hears that it is in front. */
export const CAN_SWIPE_BACK = Platform.OS === 'ios'
