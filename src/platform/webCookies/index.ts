import { Networking } from 'react-native'
import type { WebCookies } from './types'

/** On Android all web views share one jar with the app's requests, and `incognito` empties it only when a view is made. */
export const webCookies: WebCookies = { clear: () => Networking.clearCookies(() => undefined) }
