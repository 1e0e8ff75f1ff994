import type { Position } from '../geolocation/types'
import type { Margins } from './types'

type System = 'ios' | 'android'
type Bounds = { northEast: Position; southWest: Position }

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
