/*
 * Turns stores and partner shops into collection options with a price, a pickup window and store
 * details. A search filters and limits the two kinds separately, then merges them by distance,
 * while a lookup by id builds a single option. Both go through `optionOf`, so a selected option
 * has the same shape and price as the listed one. The id prefix that is added there is removed
 * again for the lookup.
 */
import { chance } from '../core/chance'
import { clockOf, timeFromNow } from '../core/days'
import type { Site } from '../regions/sites'
import { countersAround, NEAR, storesAround, storeWith, type Store } from '../stores/list'

export type CollectionQuery = {
  coordinates?: { latitude?: string | null; longitude?: string | null } | null
  limit?: { maxFHStore?: number | null; maxCollectionPoint?: number | null } | null
}
type Found = Store & { kilometres?: number }

const KILOMETRES_PER_MILE = 1.609344

/**
 * The UTC fields of `clockOf` are read as the site's local time, so formatting in another time
 * zone could give a neighbouring day. The name is English for every site, because it is the key
 * into a store's hours.
 */
const weekday = (daysFromNow: number, site: Site) =>
  clockOf(site, daysFromNow).toLocaleDateString('en-GB', { weekday: 'long', timeZone: 'UTC' }).toLowerCase()

/** Finds the first open day on which the parcel is there. Partner shops get parcels a day later than our stores. */
function pickupOf({ hours, charge }: Store, site: Site) {
  const first = charge === undefined ? 1 : 2
  const days = Array.from({ length: 7 }, (_, i) => first + i)
  // Seven days in a row cover each weekday once, so a store that opens at all is matched. A
  // partner shop that is closed on day 2 and open on day 3 gets day 3. Without any hours, the
  // first day is used.
  const day = days.find((one) => hours?.[weekday(one, site)]) ?? first
  return { from: timeFromNow(day, 10, site), to: timeFromNow(day, 17, site) }
}

/** Some products are in every store, some in none. */
function isInStock(storeId: string, skuId: string) {
  // This draw depends on the product alone, so it sets the same band for all stores. At 0.8 every
  // store has the product and at 0.05 none does. At 0.5 each store's own draw decides: 0.4 is in
  // stock, 0.7 is not.
  const spread = chance(`stores with ${skuId}`)
  return spread > 0.7 || (spread > 0.1 && chance(`${skuId} in ${storeId}`) < 0.6)
}

/**
 * The value is not rounded: 8 kilometres become about 4.97 miles for a British site.
 */
function distanceOf(kilometres: number, { countryCode }: Site) {
  return countryCode === 'GB'
    ? { value: kilometres / KILOMETRES_PER_MILE, unit: 'mi' }
    : { value: kilometres, unit: 'km' }
}

/**
 * A missing charge is what marks one of the retailer's own stores. A charge of 0 would still make
 * a collection point, with the price "0.00".
 */
const optionOf = (store: Found, site: Site, skuId?: string | null) => ({
  id: `collect-${store.id}`,
  type: store.charge === undefined ? 'STORE' : 'COLLECTION_POINT',
  price: { amount: (store.charge ?? 0).toFixed(2), currency: site.currency },
  cutoff: timeFromNow(0, 20, site),
  timeWindow: pickupOf(store, site),
  storeDetails: {
    storeId: store.id,
    name: store.name,
    address: [...store.addressLines, store.city, store.zipCode].filter(Boolean).join(', '),
    storeAddress: {
      addressLine1: store.addressLines[0],
      addressLine2: store.addressLines[1],
      city: store.city,
      postalCode: store.zipCode,
      country: site.countryCode,
    },
    inStock: skuId ? isInStock(store.id, skuId) : null,
    coordinates: store.isOnMap ? { latitude: `${store.latitude}`, longitude: `${store.longitude}` } : null,
    distance: store.kilometres === undefined ? null : distanceOf(store.kilometres, site),
    storeTimes:
      store.hours &&
      Object.entries(store.hours).map(([day, range]) => ({
        day,
        openingHours: range ? [`${range.opens}-${range.closes}`] : [],
      })),
  },
})

/** Lists the retailer's stores and the partner shops that hand out parcels, nearest first. */
export function collectionOptionsAround(
  { coordinates, limit }: CollectionQuery,
  site: Site,
  skuId?: string | null,
) {
  // Missing or unreadable coordinates become NaN here and do not raise an error.
  const latitude = parseFloat(coordinates?.latitude ?? '')
  const longitude = parseFloat(coordinates?.longitude ?? '')
  // The limit keeps the first places in the order they arrive, before the final sort, so it keeps
  // the nearest only if the lists come sorted by distance.
  const near = (places: ReturnType<typeof storesAround>, count: number) =>
    places.filter(({ kilometres }) => kilometres < NEAR).slice(0, count)
  // Each kind has its own limit, 10 if none is given. A limit of 0 is respected and leaves that
  // kind out.
  return [
    ...near(storesAround(site, latitude, longitude), limit?.maxFHStore ?? 10),
    ...near(countersAround(site, latitude, longitude), limit?.maxCollectionPoint ?? 10),
  ]
    .sort((a, b) => a.kilometres - b.kilometres)
    .map((store) => optionOf(store, site, skuId))
}

export function collectionOptionWith(id: string, site: Site) {
  const store = storeWith(id.replace('collect-', ''), site)
  // An unknown store is passed on as the empty result of the lookup, which the caller has to
  // check. No product is given, so `inStock` is null.
  return store && optionOf(store, site)
}
