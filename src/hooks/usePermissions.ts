/*
 * Keeps the location, push and camera permissions as state and offers a handler to request each.
 * The flags are filled by a full reading on mount and on each return to the foreground, and a
 * handler's answer updates its own flag in between. Each full reading is compared with the held
 * flags, so that location and push changes made in the system's settings are tracked too.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { trackLocationPermission, trackNotificationPermission } from '@/analytics/tracking/onboarding'
import { onForeground } from '@/platform/onForeground'
import {
  askForCameraPermission,
  askForLocationPermission,
  askForNotificationsPermission,
  canAskForCameraPermission,
  canAskForLocationPermission,
  canAskForNotificationsPermission,
  isCameraPermissionGranted,
  isLocationPermissionGranted,
  isNotificationPermissionGranted,
} from './permissions'
import { showLocationSettingsAlert, showPushSettingsAlert } from './settingsAlerts'

export type PermissionFlags = {
  hasLocationPermission: boolean
  hasPushPermission: boolean
  hasCameraPermission: boolean
}

const readFlags = async (): Promise<PermissionFlags> => ({
  hasLocationPermission: await isLocationPermissionGranted(),
  hasPushPermission: await isNotificationPermissionGranted(),
  hasCameraPermission: await isCameraPermissionGranted(),
})

/**
 * Returns the permissions and the handlers for their switches. They are read again on each return to the foreground.
 */
export function usePermissions() {
  // All flags are false until the first reading arrives, so false can also mean "not known yet".
  const [permissions, setPermissions] = useState<PermissionFlags>({
    hasLocationPermission: false,
    hasPushPermission: false,
    hasCameraPermission: false,
  })
  const { hasLocationPermission, hasPushPermission } = permissions
  // Merges into the latest state, because a prompt may stay open while another flag changes.
  const change = (flags: Partial<PermissionFlags>) => setPermissions((held) => ({ ...held, ...flags }))

  // As an effect event this compares with the current flags, although the effect that calls it
  // runs only once.
  const take = useEffectEvent((found: PermissionFlags) => {
    if (found.hasLocationPermission !== hasLocationPermission) {
      trackLocationPermission(found.hasLocationPermission)
    }
    if (found.hasPushPermission !== hasPushPermission) trackNotificationPermission(found.hasPushPermission)
    setPermissions(found)
  })
  useEffect(() => {
    const updatePermissions = () => void readFlags().then((found) => take(found))
    updatePermissions()
    return onForeground(updatePermissions)
  }, [])

  return {
    permissions,
    // When the system will not prompt any more, the flag only picks the wording of the settings
    // alert.
    async askForLocationPermissionToggle() {
      if (await canAskForLocationPermission()) {
        change({ hasLocationPermission: await askForLocationPermission() })
      } else showLocationSettingsAlert(hasLocationPermission)
    },
    async askForPushPermissionToggle() {
      if (await canAskForNotificationsPermission()) {
        change({ hasPushPermission: await askForNotificationsPermission() })
      } else showPushSettingsAlert(hasPushPermission)
    },
    // There is no settings alert here. `useCamera` awaits this handler and then checks the
    // permission itself.
    async askForCameraPermissionToggle() {
      if (await canAskForCameraPermission()) change({ hasCameraPermission: await askForCameraPermission() })
    },
  }
}
