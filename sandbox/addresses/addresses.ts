/*
 * Builds a list of made-up addresses per country when the module loads, and answers address
 * searches and retrievals from it. Each country brings its own towns, streets and way of writing,
 * which `addressOf` combines into a record with an id, a text, search words and the address
 * fields. A search returns ids and texts alone; the id then goes back in the path of a retrieval,
 * which returns the fields.
 */
import { json, type Route } from '../core/answers'
import { chance, chosen } from '../core/chance'

type House = { number: number; street: string; town: string; part: string }
type Country = {
  /** Maps each town to the start of its postcodes. Both are made up. */
  towns: Record<string, string>
  streets: string[]
  /** Names the flats of the few houses that are divided. */
  parts: string[]
  lines(house: House): [string, string?]
  /** Returns the rest of a postcode, after the town's prefix. */
  ending(house: House): string
  text(lines: string, town: string, postcode: string): string
}

/**
 * Draws each character with its own key, which ends in its position. A chance of 0.5 in an
 * alphabet of 20 picks index 10. The result of `chance` must stay below 1, or the index would fall
 * outside the alphabet.
 */
const letters = (alphabet: string, count: number, key: string) =>
  Array.from({ length: count }, (_, i) => alphabet[Math.floor(chance(`${key} ${i}`) * alphabet.length)]).join(
    '',
  )

const streetFirst = (lines: string, town: string, postcode: string) => `${lines}, ${town}, ${postcode}`
const numberFirst = ({ part, number, street }: House): [string, string?] =>
  part ? [part, `${number} ${street}`] : [`${number} ${street}`]

const countries: Record<string, Country> = {
  GB: {
    towns: { Wrenford: 'ZW1', 'Nether Wrenford': 'ZW3', 'Little Hathering': 'ZW7', 'Isle of Merrow': 'ZW8' },
    streets: [
      'High Street',
      'Meadowsweet Lane',
      'Copperwell Street',
      'Orchard Rise',
      'Mill Lane',
      "St Aldhelm's Road",
    ],
    parts: ['Flat 1', 'Flat 2', 'The Old Bakery'],
    lines: numberFirst,
    // The house number is not in the key, so a whole street in a town shares one postcode.
    // Swapping street and town keeps the digit and the first letter from using the same draw.
    ending: ({ street, town }) =>
      letters('123456789', 1, town + street) + letters('ABDEFGHJLNPQRSTUWXYZ', 2, street + town),
    text: streetFirst,
  },
  IE: {
    towns: { Ballyfern: 'H99', Carrickwell: 'V99', Kilmorna: 'H98', 'Dún Carraig': 'F99' },
    streets: ['Main Street', 'Rowan Terrace', 'Quay Road', 'Chapel Lane', "O'Malley Park", 'Sráid na Trá'],
    parts: ['Apartment 3', 'Mill House'],
    lines: numberFirst,
    // Each house has its own postcode.
    ending: (house) => letters('ACDEFHKNPRTVWXY0123456789', 4, Object.values(house).join()),
    text: streetFirst,
  },
  NL: {
    towns: { Oosterveen: '9990', Westerhaven: '9991', "'s-Gravenmeer": '9992', 'Eiland Noorderoog': '9995' },
    streets: ['Lindelaan', 'Kade', 'Molenweg', 'Dorpsstraat', 'Prins Mauritsplein', 'Oude Gracht'],
    parts: ['-A', '-hs', '-2'],
    // The part follows the number directly, as in "Kade 3-A", so there is no second line.
    lines: ({ street, number, part }) => [`${street} ${number}${part}`],
    ending: ({ street, town }) => letters('ABCDEGHJKLMNPRTVWXZ', 2, town + street),
    text: (lines, town, postcode) => `${lines}, ${postcode} ${town}`,
  },
}

const HOUSES = 40

/** Splits a text into words without accents and apostrophes, which nobody types into a search. */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f']/g, '')
    .toLowerCase()
    .split(/[\s,-]+/)
    .filter(Boolean)

/**
 * The words include the postcode both split and joined: "ZW1 4AB" gives "zw1", "4ab" and "zw14ab",
 * so it is found with or without its space. The id leaves out the part, and stays unique in a
 * country because each number occurs once per street and town.
 */
function addressOf({ lines, ending, text, towns, parts }: Country, town: string, street: string, i: number) {
  const key = `${town} ${street} ${i}`
  const part = chance(key) < 0.15 ? chosen(parts as [string], key) : ''
  const house = { number: i + 1, street, town, part }
  const [line1, line2 = ''] = lines(house)
  const postcode = `${towns[town]} ${ending(house)}`
  const line = text(line2 ? `${line1}, ${line2}` : line1, town, postcode)
  return {
    id: `${town}|${street} ${house.number}`,
    text: line,
    words: [...wordsOf(line), ...wordsOf(postcode.replace(' ', ''))],
    address: { address_line_1: line1, address_line_2: line2, postal_code: postcode, locality: town },
  }
}

/**
 * Each country has 4 towns with 6 streets of 40 houses, so 960 addresses.
 */
const addresses = Object.fromEntries(
  Object.entries(countries).map(([code, country]) => [
    code,
    Object.keys(country.towns).flatMap((town) =>
      country.streets.flatMap((street) =>
        Array.from({ length: HOUSES }, (_, i) => addressOf(country, town, street, i)),
      ),
    ),
  ]),
)

/** Finds the addresses in which each typed word starts some word. Whole-word matches rank higher. */
export const lookedUpAddresses: Route = ({ query, site }) => {
  const typed = wordsOf(query.get('query') ?? '')
  // For "mill 1", number 1 in Mill Lane scores 2 and number 10 scores 1, so the exact number comes
  // first.
  const wholeWords = ({ words }: { words: string[] }) => typed.filter((word) => words.includes(word)).length
  const results = (addresses[site.countryCode] ?? [])
    .filter(({ words }) => typed.every((start) => words.some((word) => word.startsWith(start))))
    .sort((a, b) => wholeWords(b) - wholeWords(a))
    .slice(0, 6)
    .map(({ id, text }) => ({ id, text }))
  // Without typed words, `every` accepts all addresses, so an empty search has to be answered with
  // an empty list here.
  return json({ results: typed.length ? results : [] })
}

/**
 * The path is split before it is decoded, so an encoded slash in an id would not cut it short.
 */
export const retrievedAddress: Route = ({ path, site }) => {
  const id = decodeURIComponent(path.split('/').at(-1) ?? '')
  const found = addresses[site.countryCode]?.find((address) => address.id === id)
  return found ? json({ address: found.address }) : json({ error: 'No such address' }, 404)
}
