import { Networking } from 'react-native'
import type { WebCookies } from './types'

// React Native exports it, but its types leave it out.
declare module 'react-native' {
  export const Networking: { clearCookies(done: (hadCookies: boolean) => void): void }
}

/** On Android all web views share one jar with the app's requests, and `incognito` empties it only when a view is made. */
export const webCookies: WebCookies = { clear: () => Networking.clearCookies(() => undefined) }
