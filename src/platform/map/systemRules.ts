import type { Position } from '../geolocation/types'
import type { Margins, Region } from './types'

type System = 'ios' | 'android'
type Bounds = { northEast: Position; southWest: Position }

/** How close the map can get on Android. */
export const CLOSEST_ZOOM = 18

/** Returns Android's view of a place. Each part is needed: without one the app would crash. */
export const cameraOn = ({ latitude, longitude }: Position, zoom = CLOSEST_ZOOM) => ({
  center: { latitude, longitude },
  heading: 0,
  pitch: 0,
  zoom,
})

/** The map stretches latitudes the more, the nearer they are to a pole. */
const stretched = (latitude: number) => (Math.asinh(Math.tan((latitude * Math.PI) / 180)) * 180) / Math.PI

/** Returns Android's view of a region on a map of this size. */
export function cameraOver(region: Region, size: { width: number; height: number }) {
  const { latitude, latitudeDelta, longitudeDelta } = region
  const height = stretched(latitude + latitudeDelta / 2) - stretched(latitude - latitudeDelta / 2)
  const perDegree = Math.min(size.width / longitudeDelta, size.height / height)
  // The whole world is 256 wide at zoom 0, and twice as wide at each further level.
  return cameraOn(region, Math.log2((perDegree * 360) / 256))
}

/** Android takes only the top padding as it is, and needs the other three negated. */
export const edgePadding = (os: System, { top, right, bottom, left }: Margins): Margins =>
  os === 'ios' ? { top, right, bottom, left } : { top, right: -right, bottom: -bottom, left: -left }

/** Returns whether the map itself was pressed. Presses on markers and callouts arrive too, with other action names. */
export const isGroundPress = (action: string | undefined): boolean => !action || action === 'press'

/**
 * Returns the corners of a view of the current size with the place on its lower edge, horizontally centred on Android.
 */
export function cornersAbove(os: System, place: Position, { northEast, southWest }: Bounds): Position[] {
  const top = place.latitude + northEast.latitude - southWest.latitude
  const half = (northEast.longitude - southWest.longitude) / 2
  const sides =
    os === 'ios'
      ? [southWest.longitude, northEast.longitude]
      : [place.longitude - half, place.longitude + half]
  return [top, place.latitude].flatMap((latitude) => sides.map((longitude) => ({ latitude, longitude })))
}
