import { Platform } from 'react-native'

/** What lies under the system's own bar at the top of the window; Android and browsers keep it to themselves. */
export const STATUS_BAR_HEIGHT = Platform.OS === 'ios' ? 34 : 0
