import {
  trackAttPreferences,
  trackLocationPermission,
  trackNotificationPermission,
} from '@/analytics/tracking/onboarding'
import { device } from '@/platform/device'
import { messaging } from '@/platform/messaging'
import { permissions } from '@/platform/permissions'
import type { Permission, PermissionStatus } from '@/platform/permissions/types'
import { ANDROID_MAX_API_LEVEL } from '@/utils/buildConfiguration'
import { logError } from '@/utils/log'

const isGranted = (status: PermissionStatus) => status === 'GRANTED' || status === 'LIMITED'
const holds = (permission: Permission) => async () => isGranted(await permissions.check(permission))
const canAskFor = (permission: Permission) => async () => (await permissions.check(permission)) === 'DENIED'

export const isLocationPermissionGranted = holds('location')
export const canAskForLocationPermission = canAskFor('location')
export async function askForLocationPermission(): Promise<boolean> {
  const hasPermission = isGranted(await permissions.request('location'))
  trackLocationPermission(hasPermission)
  return hasPermission
}

export const canAskForATTPermission = canAskFor('tracking')
export async function askForATTPermission(): Promise<void> {
  trackAttPreferences((await permissions.request('tracking')) === 'GRANTED')
}

export const isNotificationPermissionGranted = holds('notifications')
export const canAskForNotificationsPermission = canAskFor('notifications')
/** Only GRANTED counts as permission here; LIMITED does not. */
export async function askForNotificationsPermission(): Promise<boolean> {
  const hasPermission = (await permissions.request('notifications')) === 'GRANTED'
  if (hasPermission) messaging.setPushSubscription('optedin')
  trackNotificationPermission(hasPermission)
  return hasPermission
}

export const isCameraPermissionGranted = holds('camera')
export const canAskForCameraPermission = canAskFor('camera')
export const askForCameraPermission = async (): Promise<boolean> =>
  isGranted(await permissions.request('camera'))

/** Whether notifications can be set up without a prompt. Android has to prompt from version 13 on. */
export const isDeviceCompatible = (): boolean =>
  device.os === 'ios' || Number(device.systemVersion) < ANDROID_MAX_API_LEVEL

function registerForPush() {
  messaging.requestPushPermission({ alert: true, badge: true, sound: true, provisional: true })
  messaging.setPushSubscription('optedin')
}

export async function initPermissions(): Promise<void> {
  if (await canAskForNotificationsPermission()) registerForPush()
}

/** Registers for push if it is allowed; the messaging service needs that at each start. Callers do not await this. */
export async function setupNotifications(): Promise<void> {
  const status = await permissions.check('notifications').catch((failure: unknown) =>
    logError({
      scope: 'Permissions',
      message: 'Whether notifications are allowed was not found out',
      error: failure,
    }),
  )
  if (status === 'GRANTED') registerForPush()
}
