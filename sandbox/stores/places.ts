/*
 * Supplies the places that the store pages search and measure from. Towns come from the app's map
 * and get their postcodes here by position, while the shoppers' home villages are added for
 * searches only. A search compares squeezed text, first with names and then with postcodes.
 * Distances follow the haversine formula.
 */
import { towns } from '../../src/platform/map/towns'
import type { Site } from '../regions/sites'

export type Place = { name: string; postcode: string; latitude: number; longitude: number }

/**
 * This order must match both the outer list of `towns` and that of `postcodes`, as one index reads
 * them all.
 */
const countries = ['GB', 'IE', 'NL']

/** Lists the postcode prefix of each town's centre, in the order of the map's towns. The smallest towns have none. */
const postcodes = [
  `W1 BS1 B2 M1 EH1 CF10 G1 BT1 LS1 NE1 L1 S1 NG1 SO14 PL1 NR2 AB10 IV1 SA1 BN1 OX1 CB2 YO1 HU1 EX1 DD1 BT48 CA3
   LE1 ST1 RG1 BA1 CT1 IP1 LN1 CH1 SY1 GL1 SP1 TR1 BH1 PO1 MK9 PE1 NN1 CV1 DE1 PR1 LA1 HG1 TS1 DH1 CO1 GU1 TN1
   PH1 FK8 SY23 LL57 PA34 HS1 KW15 ZE1`,
  'D02 T12 H91 V94 X91 F91 R95 N37 V92 A92 F92 Y35 V95 F28 F26',
  `1012 3511 3011 9712 2511 5611 6211 6811 8011 8911 4331 7511 4811 5038 5211 6511 7311 3811 2011 2312 2611 2801
   3311 1811 1781 8232 9401 7811 7411 5911 4461`,
].map((codes) => codes.split(/\s+/))

/** The sandbox's shoppers live in these places. */
const homes: Record<string, Place[]> = {
  GB: [{ name: 'Nether Wrenford', postcode: 'ZW3 8QT', latitude: 51.87, longitude: -1.49 }],
  IE: [{ name: 'Ballyfern', postcode: 'H99 X2K4', latitude: 53.31, longitude: -8.9 }],
  NL: [{ name: 'Oosterveen', postcode: '9990 AB', latitude: 53.16, longitude: 6.72 }],
}

export const townsOf = ({ countryCode }: Site) => {
  const country = countries.indexOf(countryCode)
  // An unlisted country has index -1 and gives no towns. A town beyond the end of the postcodes
  // gets an empty one.
  return (towns[country] ?? []).map((town, i) => ({ ...town, postcode: postcodes[country]?.[i] ?? '' }))
}

const squeezed = (text: string) => text.toLowerCase().replace(/[\s']/g, '')

/** Finds towns with a word that starts with the text, then places whose postcode matches it. */
export function placesLike(text: string, site: Site) {
  const wanted = squeezed(text)
  // Every name starts with an empty text, so without this check a blank search would list every
  // place.
  if (!wanted) return []
  const places: Place[] = [...townsOf(site), ...(homes[site.countryCode] ?? [])]
  // Each word start is tried together with the words after it. "Nether Wrenford" is tried as
  // "netherwrenford" and "wrenford", so both "nether w" and "wren" find it.
  const named = places.filter(({ name }) =>
    name
      .split(/(?=[\s-])/)
      .some((_, i, words) => squeezed(words.slice(i).join('')).replace(/^-/, '').startsWith(wanted)),
  )
  const coded = places.filter(({ postcode }) => {
    const code = squeezed(postcode)
    // Any text starts with an empty code, so towns without a postcode would match a search with a
    // digit.
    if (!code) return false
    // The second test accepts more than the stored prefix: "1012 AB" becomes "1012ab", which
    // starts with "1012".
    return code.startsWith(wanted) || (/\d/.test(wanted) && wanted.startsWith(code))
  })
  return [
    ...named.map((place) => ({ ...place, description: place.name })),
    ...coded.map((place) => ({ ...place, description: `${place.postcode}, ${place.name}` })),
  ]
}

const RADIUS = 6371

/** Measures the distance as the crow flies. */
export function kilometresBetween(
  a: Pick<Place, 'latitude' | 'longitude'>,
  b: Pick<Place, 'latitude' | 'longitude'>,
) {
  const angle = (degrees: number) => (degrees * Math.PI) / 180
  const haversine = (from: number, to: number) => Math.sin(angle(to - from) / 2) ** 2
  const share =
    haversine(a.latitude, b.latitude) +
    Math.cos(angle(a.latitude)) * Math.cos(angle(b.latitude)) * haversine(a.longitude, b.longitude)
  // One degree of latitude comes to about 111.2 km, and two equal points to 0.
  return 2 * RADIUS * Math.asin(Math.sqrt(share))
}
