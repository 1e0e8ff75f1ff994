import { chance, chosen, numberFor } from '../core/chance'
import { sites, type Site } from '../regions/sites'
import { kilometresBetween, townsOf, type Place } from './places'

type Range = { opens: string; closes: string }
export type Store = {
  id: string
  name: string
  latitude: number
  longitude: number
  addressLines: string[]
  city: string
  zipCode: string
  phone: string | null
  /** The hours by day. A closed day is null, and so is the whole record when the hours are unknown. */
  hours: Record<string, Range | null> | null
  /** Whether the retailer's list has the store's coordinates. */
  isOnMap: boolean
  /** The fee of a partner shop for handing out a parcel. The retailer's own stores have none. */
  charge?: number
}

const days = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday']
const range = (text: string | undefined) => {
  const [opens, closes] = text?.split('-') ?? []
  return opens && closes ? { opens, closes } : null
}
/** Parses the hours from Monday to Sunday. The last range repeats for the remaining days, and "x" means closed. */
const weekOf = (text: string) => {
  const ranges = text.split(' ')
  return Object.fromEntries(days.map((day, i) => [day, range(ranges[i] ?? ranges.at(-1))]))
}

const weekdays = (hours: string) => Array(5).fill(hours).join(' ')
const usual = {
  GB: [
    weekOf(`${weekdays('08:30-18:30')} 09:00-18:00 11:00-17:00`),
    weekOf(`${weekdays('09:00-17:30')} 09:00-17:30 10:30-16:30`),
    weekOf(`${weekdays('09:00-17:30')} 09:00-17:00 x`),
  ],
  IE: [
    weekOf('09:00-18:00 09:00-18:00 09:00-18:00 09:00-20:00 09:00-20:00 09:00-18:00 12:00-18:00'),
    weekOf(`${weekdays('09:30-18:00')} 09:30-18:00 x`),
  ],
  NL: [
    weekOf('11:00-18:00 09:30-18:00 09:30-18:00 09:30-21:00 09:30-18:00 09:30-18:00 12:00-17:00'),
    weekOf('13:00-18:00 09:30-18:00 09:30-18:00 09:30-18:00 09:30-21:00 09:30-17:00 x'),
  ],
}

const streets = {
  GB: [
    'High Street',
    'Market Place',
    'Mill Lane',
    'Castle Street',
    'Broad Street',
    'Orchard Walk',
    'Church Row',
  ],
  IE: ['Main Street', 'Bridge Street', 'Quay Street', 'Abbey Street', 'Market Square', 'Mill Road'],
  NL: [
    'Marktstraat',
    'Molenstraat',
    'Kerkstraat',
    'Havenstraat',
    'Lindelaan',
    'Boogaardplein',
    'Bakkersgang',
  ],
}
type Country = keyof typeof streets

/** These prefixes give phone numbers that belong to nobody. */
const phones = { GB: '+441632960', IE: '+353209110', NL: '+318000000' }

/** Each capital has one ordinary store, followed by one store for each edge case. */
const oddities: Partial<Store>[] = [
  {},
  { hours: weekOf('07:00-00:00') },
  { hours: weekOf('10:00-16:00 x') },
  { hours: null },
  { phone: null },
  { isOnMap: false },
]

/** These partner shops hand out parcels. "%s" is replaced by the town. */
const counters = {
  GB: ['%s Corner Shop', '%s Filling Station'],
  IE: ['%s Corner Shop', '%s Filling Station'],
  NL: ['Buurtwinkel %s', 'Tankstation %s'],
}
const counterCharges = [0, 0.99]

const withoutStores = ['Stornoway', 'Lerwick', 'Kirkwall', 'Belmullet', 'Middelburg', 'Goes']

/** The part after the district has letters that no real postcode uses there. */
function postcodeOf(country: Country, district: string, key: string) {
  const letters = (alphabet: string) =>
    ['first', 'second']
      .map((place) => alphabet[Math.floor(chance(`${key} ${place}`) * alphabet.length)])
      .join('')
  if (country === 'NL') return `${district} ${letters('ABCDEGHJKLMNPRTVWXZ')}`
  return country === 'IE'
    ? `${district} ${letters('ACDEFHKNPRTVWXY')}${numberFor(key, 2)}`
    : `${district} ${numberFor(key, 1)}${letters('CKMV')}`
}

/** Each point lies roughly in the middle of its country. */
const inland = { GB: [52.6, -1.6], IE: [53.3, -7.9], NL: [52.1, 5.7] } as const

/** The first store is in the centre, the others lie around it on the side that is away from the sea. */
function placeOf(town: Place, country: Country, number: number) {
  const { latitude, longitude } = town
  if (!number) return { latitude, longitude }
  const [middleLatitude, middleLongitude] = inland[country]
  const towards = Math.atan2(middleLatitude - latitude, (middleLongitude - longitude) * 0.6)
  const angle = towards + (number - 2) * 0.9
  const away = 0.05 + 0.02 * chance(`${town.name} ${number}`)
  return {
    latitude: latitude + away * Math.sin(angle),
    longitude: longitude + (away * Math.cos(angle)) / 0.6,
  }
}

function storeIn(town: Place, country: Country, id: string, number: number): Store {
  const street =
    streets[country][(number + Math.floor(chance(town.name) * 7)) % streets[country].length] ?? ''
  const house = Math.ceil(chance(`${id} house`) * 90)
  return {
    id,
    name: number ? `${town.name} ${street}` : town.name,
    ...placeOf(town, country, number),
    addressLines: [country === 'NL' ? `${street} ${house}` : `${house} ${street}`, ''],
    city: town.name,
    zipCode: postcodeOf(country, town.postcode, id),
    phone: `${phones[country]}${numberFor(`${id} phone`, 3)}`,
    hours: chosen(usual[country] as [Store['hours']], `${id} hours`),
    isOnMap: true,
  }
}

/** Makes one store per town, and more in larger towns. An id is made of the site, the store's index and the town. */
function storesIn(site: Site): Store[] {
  const country = site.countryCode as Country
  return townsOf(site).flatMap((town, i) => {
    const odd = i === 0 ? oddities : []
    const count = withoutStores.includes(town.name) ? 0 : odd.length || 4 - town.size
    return Array.from({ length: count }, (_, number) => ({
      ...storeIn(town, country, `${site.id / 10}${number}${`${i + 1}`.padStart(2, '0')}`, number),
      ...odd[number],
    }))
  })
}

/** Makes two partner shops for each town that has stores, numbered after the stores. */
const countersIn = (site: Site): Store[] =>
  townsOf(site).flatMap((town, i) => {
    const country = site.countryCode as Country
    if (town.size > 3 || withoutStores.includes(town.name)) return []
    return counterCharges.map((charge, number) => ({
      ...storeIn(town, country, `${site.id / 10}${number + 8}${`${i + 1}`.padStart(2, '0')}`, number + 8),
      name: (counters[country][number] ?? '').replace('%s', town.name),
      hours: weekOf('07:00-22:00'),
      charge,
    }))
  })

const stores = new Map(sites.map((site) => [site.id, [...storesIn(site), ...countersIn(site)]]))

/** Finds one of the retailer's stores, or a partner shop. */
export const storeWith = (id: string, site: Site) => stores.get(site.id)?.find((store) => store.id === id)

const around = (site: Site, latitude: number, longitude: number) =>
  (stores.get(site.id) ?? [])
    .map((store) => ({ ...store, kilometres: kilometresBetween(store, { latitude, longitude }) }))
    .sort((a, b) => a.kilometres - b.kilometres)

/** Lists the stores nearest first, with their distance in kilometres. */
export const storesAround = (site: Site, latitude: number, longitude: number) =>
  around(site, latitude, longitude).filter(({ charge }) => charge === undefined)

export const countersAround = (site: Site, latitude: number, longitude: number) =>
  around(site, latitude, longitude).filter(({ charge }) => charge !== undefined)

/** A store within this many kilometres counts as near. */
export const NEAR = 50

export const closestStore = (site: Site, latitude: number, longitude: number) =>
  storesAround(site, latitude, longitude)[0]
