import { Platform } from 'react-native'

/** Phones say when a screen has stopped moving. In a browser it does not move. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'
