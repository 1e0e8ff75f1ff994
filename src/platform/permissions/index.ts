import type { PermissionResponse } from 'expo'
import { Platform } from 'react-native'
import type { Permission, Permissions, PermissionStatus } from './types'

const statusOf = ({ status, canAskAgain }: Pick<PermissionResponse, 'status' | 'canAskAgain'>) =>
  status === 'granted' ? 'GRANTED' : canAskAgain ? 'DENIED' : 'BLOCKED'

// The libraries are imported on demand, because they are big and the first screen needs none of them.
const services: Record<Permission, (isRequest: boolean) => Promise<PermissionStatus>> = {
  async location(isRequest) {
    const { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } = await import('expo-location')
    return statusOf(await (isRequest ? requestForegroundPermissionsAsync() : getForegroundPermissionsAsync()))
  },
  async notifications(isRequest) {
    const { getPermissionsAsync, requestPermissionsAsync, IosAuthorizationStatus } =
      await import('expo-notifications')
    const wanted = { ios: { allowAlert: true, allowBadge: true, allowSound: true } }
    const answer = await (isRequest ? requestPermissionsAsync(wanted) : getPermissionsAsync())
    const isQuiet = answer.ios && answer.ios.status >= IosAuthorizationStatus.PROVISIONAL
    return isQuiet ? 'LIMITED' : statusOf(answer)
  },
  async tracking(isRequest) {
    // Only iOS has this permission. Elsewhere the library would report "granted".
    if (Platform.OS !== 'ios') return 'UNAVAILABLE'
    const { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } =
      await import('expo-tracking-transparency')
    return statusOf(await (isRequest ? requestTrackingPermissionsAsync() : getTrackingPermissionsAsync()))
  },
  async camera(isRequest) {
    const { Camera } = await import('expo-camera')
    return statusOf(
      await (isRequest ? Camera.requestCameraPermissionsAsync() : Camera.getCameraPermissionsAsync()),
    )
  },
}

export const permissions: Permissions = {
  check: (permission) => services[permission](false),
  request: (permission) => services[permission](true),
}
