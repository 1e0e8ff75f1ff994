import { Keyboard } from 'react-native'
import { useCurrentLocation } from '@/hooks/useCurrentLocation'
import { usePermissions } from '@/hooks/usePermissions'
import type { Position } from '@/platform/geolocation/types'
import { logError } from '@/utils/log'

/**
 * Returns the press handler for a "near me" button. It calls back at once without a position, so that earlier results
 * can be cleared, and then with the device's position. Without permission a press only requests it. Rejects if the
 * position is unavailable.
 */
export function useLocationPress(onReceiveLocation: (position?: Position) => void) {
  const { permissions, askForLocationPermissionToggle } = usePermissions()
  const { getCurrentLocation, status } = useCurrentLocation()
  const press = async () => {
    Keyboard.dismiss()
    onReceiveLocation()
    if (!permissions.hasLocationPermission) return askForLocationPermissionToggle()
    const position = await getCurrentLocation().catch((failure: Error) => {
      logError({ scope: 'Stores', message: 'The position could not be read', error: failure })
      throw failure
    })
    if (position) onReceiveLocation(position)
  }
  return { press, status }
}
