import type { Region } from '@/platform/map/types'

const GREAT_BRITAIN = 10
const NETHERLANDS = 40

/** The map regions, by site id. */
const regions: Record<number, Region> = {
  [GREAT_BRITAIN]: {
    latitude: 53.974184473063545,
    longitude: -3.8967613731811004,
    latitudeDelta: 16.026919619068565,
    longitudeDelta: 13.752807734264849,
  },
  [NETHERLANDS]: {
    latitude: 52.73865209519525,
    longitude: 5.675181965687557,
    latitudeDelta: 5.709683060831743,
    longitudeDelta: 5.432869191126684,
  },
}

function getDefaultMapCoordinates(siteId: number): Region {
  const region = regions[siteId]
  if (!region) throw new Error(`No default coordinates set for site id ${siteId}`)
  return region
}

/** Where the map begins. A site without a region of its own gets Great Britain's, which shows Ireland as well. */
export function startingRegion(siteId: number): Region {
  try {
    return getDefaultMapCoordinates(siteId)
  } catch {
    return getDefaultMapCoordinates(GREAT_BRITAIN)
  }
}
