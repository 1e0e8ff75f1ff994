import { useCallback, useState } from 'react'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { getPosition } from '@/platform/geolocation'
import type { Position } from '@/platform/geolocation/types'
import { inTime } from '@/utils/inTime'
import {
  askForLocationPermission,
  canAskForLocationPermission,
  isLocationPermissionGranted,
} from './permissions'

export async function hasOrTryGetPermissionForLocation(): Promise<boolean> {
  if (await isLocationPermissionGranted()) return true
  if (!(await canAskForLocationPermission())) return false
  await askForLocationPermission()
  return isLocationPermissionGranted()
}

/** Milliseconds that the device gets to find out where it is: indoors it might try for ever. */
const PATIENCE = 20_000

async function locateInTime(): Promise<Position> {
  const position = await inTime(getPosition(), PATIENCE)
  if (!position) throw new Error('The device could not find out where it is in time')
  return position
}

/** Nothing without permission. Rejects when the device cannot tell where it is. */
export const getCurrentLocationIfAvailable = async (): Promise<Position | undefined> =>
  (await hasOrTryGetPermissionForLocation()) ? locateInTime() : undefined

/** The values of the hook's `status`. */
export { AsyncStatus as CurrentLocationStatus } from '@/components/RequestButton/useAsyncStatus'

export function useCurrentLocation() {
  const [currentLocation, setCurrentLocation] = useState<Position>()
  // By hand: effects that ask for the position depend on it.
  const locate = useCallback(async () => {
    setCurrentLocation(undefined)
    const position = await getCurrentLocationIfAvailable()
    setCurrentLocation(position)
    return position
  }, [])
  const [getCurrentLocation, { status }] = useAsyncStatus(locate)
  return { getCurrentLocation, status, currentLocation }
}
