import type { RouteParams } from '@/navigation/service/routeParams'
import type { Position } from '@/platform/geolocation/types'
import { present } from '@/utils/present'
import type { WeekHours } from './openingTimes'

/** The times are local to the store, in 24-hour format: "09:00". */
export type OpeningRange = { opens: string; closes: string }
export type WeeklyOpening = Record<string, OpeningRange | null>
export type StoreTimes = ({ day?: string | null; openingHours?: (string | null)[] | null } | null)[]

export type StoreAddress = {
  addressLines?: (string | null)[] | null
  city?: string | null
  zipCode?: string | null
}

/** The store's data that the caller passes to the information screen. */
export type KnownStore = {
  id?: string | null
  name?: string | null
  location?: { latitude?: number | null; longitude?: number | null } | null
  weeklyOpening?: WeekHours | null
  address?: StoreAddress | null
}

/** The details of a collection option's store, which the information screen can show at once. */
export type StoreDetails = {
  storeId?: string | null
  name?: string | null
  address?: string | null
  coordinates?: { longitude?: string | null; latitude?: string | null } | null
  storeTimes?: StoreTimes | null
}

/** Parses a range such as "09:00-17:30". */
export function getOpeningTimes(text: string | null | undefined): OpeningRange | null {
  const [opens, closes, ...more] = text?.split('-') ?? []
  return opens === undefined || closes === undefined || more.length ? null : { opens, closes }
}

/** Returns the hours by day, "monday" to "sunday". A day is null when the store is closed or its hours are unknown. */
export function convertStoreTimesToOpeningTimes(storeTimes: StoreTimes | null | undefined): WeeklyOpening {
  const week: WeeklyOpening = {
    monday: null,
    tuesday: null,
    wednesday: null,
    thursday: null,
    friday: null,
    saturday: null,
    sunday: null,
  }
  for (const { day, openingHours } of present(storeTimes)) {
    const range = getOpeningTimes(openingHours?.[0])
    if (day && range?.opens && range.closes) week[day] = range
  }
  return week
}

/** Builds the data that the information screen shows until its own request is answered. */
export const getStoreInfoParamsFromCollectionOption = ({
  storeDetails: { storeId, name, address, coordinates, storeTimes },
}: {
  storeDetails: StoreDetails
}): RouteParams['StoreInformation'] => ({
  storeId: storeId ?? '',
  storeName: name ?? '',
  storeAddress: address ?? '',
  optimistic: {
    id: storeId,
    name,
    location: {
      longitude: Number(coordinates?.longitude ?? 0),
      latitude: Number(coordinates?.latitude ?? 0),
    },
    weeklyOpening: convertStoreTimesToOpeningTimes(storeTimes),
  },
})

const isFilled = (text: string | null | undefined) => Boolean(text?.trim())

/** Joins the filled parts of an address into one line. */
export const constructAddressString = ({ addressLines, city, zipCode }: StoreAddress): string =>
  [addressLines?.filter(isFilled).join(', '), city, zipCode].filter(isFilled).join(', ')

/** "oxford-street-812" is store 812, "oxford street". */
export function parseBasicStoreInfoFromSlug(slug: string): { id: string; name: string } {
  const words = slug.split('-')
  const id = words.pop() ?? ''
  return { id: id.trim(), name: words.join(' ').trim() }
}

/** Returns the store's position if both coordinates are known. Two zeros mean that no position was entered. */
export function placeOf({ location }: Pick<KnownStore, 'location'>): Position | undefined {
  const { latitude, longitude } = location ?? {}
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined
  return latitude || longitude ? { latitude, longitude } : undefined
}
