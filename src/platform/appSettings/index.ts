import { Linking } from 'react-native'

/** Opens this app's page in the system's settings. */
export const openAppSettings = (): void => void Linking.openSettings()
