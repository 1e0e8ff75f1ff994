import { Platform } from 'react-native'

/** Phones report when a screen's transition has ended. In a browser there is no transition. */
export const TELLS_TRANSITION_END = Platform.OS !== 'web'

/** An iPhone shows a modal above the whole app. Elsewhere it stays within the stack that has opened it. */
export const MODALS_COVER_TABS = Platform.OS === 'ios'
