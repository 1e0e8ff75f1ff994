import { Keyboard } from 'react-native'
import { useCurrentLocation } from '@/hooks/useCurrentLocation'
import { usePermissions } from '@/hooks/usePermissions'
import type { Position } from '@/platform/geolocation/types'
import { logError } from '@/utils/log'

/**
 * For a button that looks around the shopper. It hands over nothing at once, as what was found elsewhere no longer counts,
 * and then where the device is. Without permission a press only asks for that. Rejects when the device cannot tell.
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
