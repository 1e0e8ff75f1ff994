import type { Position } from '../geolocation/types'
import type { Margins } from './types'

type System = 'ios' | 'android'
type Bounds = { northEast: Position; southWest: Position }

/** Android counts what it is to leave free from the top only; at the other edges it wants the opposite. */
export const edgePadding = (os: System, { top, right, bottom, left }: Margins): Margins =>
  os === 'ios' ? { top, right, bottom, left } : { top, right: -right, bottom: -bottom, left: -left }

/** Whether the ground was pressed. The map also hears of presses on markers and callouts, which have other names. */
export const isGroundPress = (action: string | undefined): boolean => !action || action === 'press'

/** The corners of a view as large as the present one, with the place on its lower edge; in the middle on Android. */
export function cornersAbove(os: System, place: Position, { northEast, southWest }: Bounds): Position[] {
  const top = place.latitude + northEast.latitude - southWest.latitude
  const half = (northEast.longitude - southWest.longitude) / 2
  const sides =
    os === 'ios'
      ? [southWest.longitude, northEast.longitude]
      : [place.longitude - half, place.longitude + half]
  return [top, place.latitude].flatMap((latitude) => sides.map((longitude) => ({ latitude, longitude })))
}
