import { useCallback, useState } from 'react'
import { NoAnswer } from '@/backend/failures'
import { within } from '@/backend/timeLimit'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { getPosition } from '@/platform/geolocation'
import type { Position } from '@/platform/geolocation/types'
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

/** How long the device gets to find its position, in milliseconds. Indoors it might try for ever. */
const POSITION_TIMEOUT = 20_000

const locateInTime = (): Promise<Position> =>
  within(POSITION_TIMEOUT, () => getPosition()).catch((failure: unknown) => {
    throw failure instanceof NoAnswer
      ? new Error('The device could not find out where it is in time')
      : failure
  })

/** Resolves undefined without permission. Rejects when the device cannot find its position. */
export const getCurrentLocationIfAvailable = async (): Promise<Position | undefined> =>
  (await hasOrTryGetPermissionForLocation()) ? locateInTime() : undefined

/** The values of the hook's `status`. */
export { AsyncStatus as CurrentLocationStatus } from '@/components/RequestButton/useAsyncStatus'

export function useCurrentLocation() {
  const [currentLocation, setCurrentLocation] = useState<Position>()
  // This is memoised by hand because effects that request the position depend on it.
  const locate = useCallback(async () => {
    setCurrentLocation(undefined)
    const position = await getCurrentLocationIfAvailable()
    setCurrentLocation(position)
    return position
  }, [])
  const [getCurrentLocation, { status }] = useAsyncStatus(locate)
  return { getCurrentLocation, status, currentLocation }
}
