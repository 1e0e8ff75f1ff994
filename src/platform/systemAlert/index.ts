import { Alert } from 'react-native'
import type { SystemAlert } from './types'

export const systemAlert: SystemAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons, {
    // Without this, Android's back button does nothing.
    cancelable: true,
    onDismiss: buttons?.find(({ style }) => style === 'cancel')?.onPress,
  })
