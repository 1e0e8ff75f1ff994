import type { RouteParams } from '@/navigation/service/routeParams'
import type { Position } from '@/platform/geolocation/types'
import { present } from '@/utils/present'
import type { WeekHours } from './openingTimes'

/** Local to the store, in 24-hour time: "09:00". */
export type OpeningRange = { opens: string; closes: string }
export type WeeklyOpening = Record<string, OpeningRange | null>
export type StoreTimes = ({ day?: string | null; openingHours?: (string | null)[] | null } | null)[]

export type StoreAddress = {
  addressLines?: (string | null)[] | null
  city?: string | null
  zipCode?: string | null
}

/** What the opener of the information screen knows of the store. */
export type KnownStore = {
  id?: string | null
  name?: string | null
  location?: { latitude?: number | null; longitude?: number | null } | null
  weeklyOpening?: WeekHours | null
  address?: StoreAddress | null
}

/** The store of a collection option as far as its information screen can show it at once. */
export type StoreDetails = {
  storeId?: string | null
  name?: string | null
  address?: string | null
  coordinates?: { longitude?: string | null; latitude?: string | null } | null
  storeTimes?: StoreTimes | null
}

/** "09:00-17:30" */
export function getOpeningTimes(text: string | null | undefined): OpeningRange | null {
  const [opens, closes, ...more] = text?.split('-') ?? []
  return opens === undefined || closes === undefined || more.length ? null : { opens, closes }
}

/** By day, "monday" to "sunday"; null where the store is closed or nothing is known. */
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

/** What the information screen shows until its own answer is there. */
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

/** One line of all that is there. */
export const constructAddressString = ({ addressLines, city, zipCode }: StoreAddress): string =>
  [addressLines?.filter(isFilled).join(', '), city, zipCode].filter(isFilled).join(', ')

/** "oxford-street-812" is store 812, "oxford street". */
export function parseBasicStoreInfoFromSlug(slug: string): { id: string; name: string } {
  const words = slug.split('-')
  const id = words.pop() ?? ''
  return { id: id.trim(), name: words.join(' ').trim() }
}

/** Where a store is, if both figures are known. Two zeros stand for a store whose place nobody has given. */
export function placeOf({ location }: Pick<KnownStore, 'location'>): Position | undefined {
  const { latitude, longitude } = location ?? {}
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined
  return latitude || longitude ? { latitude, longitude } : undefined
}
