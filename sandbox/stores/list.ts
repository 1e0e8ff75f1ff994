import { chance, chosen, numberFor } from '../core/chance'
import { sites, type Site } from '../sites'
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
  /** By day; null on a day off, nothing at all where nobody knows. */
  hours: Record<string, Range | null> | null
  /** Whether the retailer's list says where it is. */
  isOnMap: boolean
  /** What a shop of somebody else takes for handing out a parcel; the retailer's own stores have none. */
  charge?: number
}

const days = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday']
const range = (text: string | undefined) => {
  const [opens, closes] = text?.split('-') ?? []
  return opens && closes ? { opens, closes } : null
}
/** The ranges of monday to sunday; the last one given goes on, and "x" is a day off. */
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

/** Numbers that nobody has. */
const phones = { GB: '+441632960', IE: '+353209110', NL: '+318000000' }

/** After its first, each capital has a store for everything that may be odd about one. */
const oddities: Partial<Store>[] = [
  {},
  { hours: weekOf('07:00-00:00') },
  { hours: weekOf('10:00-16:00 x') },
  { hours: null },
  { phone: null },
  { isOnMap: false },
]

/** Other people's shops that hand out parcels. "%s" is the town. */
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

/** Somewhere in the middle of each country. */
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

/** One for each town, and more in the larger ones. Their numbers say the site, which one it is, and the town. */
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

/** Two for each town that has stores, with numbers above those of the stores. */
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

/** One of the retailer's own, or another shop that hands out parcels. */
export const storeWith = (id: string, site: Site) => stores.get(site.id)?.find((store) => store.id === id)

const around = (site: Site, latitude: number, longitude: number) =>
  (stores.get(site.id) ?? [])
    .map((store) => ({ ...store, kilometres: kilometresBetween(store, { latitude, longitude }) }))
    .sort((a, b) => a.kilometres - b.kilometres)

/** Nearest first, with how far each is in kilometres. */
export const storesAround = (site: Site, latitude: number, longitude: number) =>
  around(site, latitude, longitude).filter(({ charge }) => charge === undefined)

export const countersAround = (site: Site, latitude: number, longitude: number) =>
  around(site, latitude, longitude).filter(({ charge }) => charge !== undefined)

/** Kilometres within which a store counts as near. */
export const NEAR = 50

export const closestStore = (site: Site, latitude: number, longitude: number) =>
  storesAround(site, latitude, longitude)[0]
