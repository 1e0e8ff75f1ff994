/*
 * Picks the store nearest to a point from a fixed list for the site's country. It treats the map
 * as flat and compares distances in degrees, which is enough to rank stores but gives no length in
 * kilometres.
 */
import type { Site } from './sites'

type Store = { id: string; name: string; latitude: number; longitude: number }

/** By country; each is known by the middle of its town. */
const stores: Record<string, Store[]> = {
  GB: [
    { id: '1001', name: 'London', latitude: 51.51, longitude: -0.12 },
    { id: '1002', name: 'Bristol', latitude: 51.45, longitude: -2.59 },
    { id: '1003', name: 'Birmingham', latitude: 52.48, longitude: -1.9 },
    { id: '1004', name: 'Manchester', latitude: 53.48, longitude: -2.24 },
    { id: '1005', name: 'Edinburgh', latitude: 55.95, longitude: -3.19 },
    { id: '1006', name: 'Cardiff', latitude: 51.48, longitude: -3.18 },
  ],
  IE: [
    { id: '2001', name: 'Dublin', latitude: 53.34, longitude: -6.26 },
    { id: '2002', name: 'Cork', latitude: 51.9, longitude: -8.47 },
    { id: '2003', name: 'Galway', latitude: 53.27, longitude: -9.05 },
  ],
  NL: [
    { id: '4001', name: 'Amsterdam', latitude: 52.37, longitude: 4.89 },
    { id: '4002', name: 'Utrecht', latitude: 52.09, longitude: 5.12 },
    { id: '4003', name: 'Rotterdam', latitude: 51.92, longitude: 4.48 },
    { id: '4004', name: 'Groningen', latitude: 53.22, longitude: 6.57 },
  ],
}

export function closestStore({ countryCode }: Site, latitude: number, longitude: number) {
  // The further from the equator, the less ground a degree of longitude covers.
  const narrowing = Math.cos((latitude * Math.PI) / 180)
  // At 60° latitude the narrowing is 0.5, so a store 2° to the east counts as 1° away, as near as
  // one 1° to the north.
  const distance = (store: Store) =>
    Math.hypot(store.latitude - latitude, (store.longitude - longitude) * narrowing)
  // Sorting works in place, so a copy protects the shared list. A country without stores gives
  // undefined.
  return [...(stores[countryCode] ?? [])].sort((a, b) => distance(a) - distance(b))[0]
}
