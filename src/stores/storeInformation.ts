import type { RouteParams } from '@/navigation/service/routeParams'

/** Local to the store, in 24-hour time: "09:00". */
export type OpeningRange = { opens: string; closes: string }
export type WeeklyOpening = Record<string, OpeningRange | null>
export type StoreTimes = { day?: string | null; openingHours?: (string | null)[] | null }[]

/** The store of a collection option as far as its information screen can show it at once. */
export type StoreDetails = {
  storeId: string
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
  for (const { day, openingHours } of storeTimes ?? []) {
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
  storeId,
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

/** "oxford-street-812" is store 812, "oxford street". */
export function parseBasicStoreInfoFromSlug(slug: string): { id: string; name: string } {
  const words = slug.split('-')
  const id = words.pop() ?? ''
  return { id: id.trim(), name: words.join(' ').trim() }
}
