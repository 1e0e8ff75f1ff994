import { Linking } from 'react-native'

/** This app's page in the system's settings. */
export const openAppSettings = (): void => void Linking.openSettings()
