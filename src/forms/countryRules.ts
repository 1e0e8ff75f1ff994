import type { StoreCountry } from '@/regional/regionConfig'

/** Describes a postcode without its space: its length, its pattern, and after how many characters the space belongs. */
type Shape = { length: number; pattern: string; splitAfter: number }
type CountryRules = { postcode: RegExp; phone: RegExp; shapes: Shape[] }

// A and B are the letters allowed first and second in a British postcode. INWARD matches its second half.
const A = '[ABCDEFGHIJKLMNOPRSTUWYZ]'
const B = '[ABCDEFGHKLMNOPQRSTUVWXY]'
const INWARD = '[0-9][ABDEFGHJLNPQRSTUWXYZ]{2}'

const greatBritain: CountryRules = {
  postcode: new RegExp(
    `(GIR 0AA)|(((${A}[0-9][0-9]?)|((${A}${B}[0-9][0-9]?)|((${A}[0-9][ABCDEFGHJKSTUW])|(${A}${B}[0-9][ABEHMNPRVWXY])))) ${INWARD})`,
  ),
  phone:
    /^(((\+44\s?\d{4}|\(?0\d{4}\)?)\s?\d{3}\s?\d{3})|((\+44\s?\d{3}|\(?0\d{3}\)?)\s?\d{3}\s?\d{4})|((\+44\s?\d{2}|\(?0\d{2}\)?)\s?\d{4}\s?\d{4}))(\s?#(\d{4}|\d{3}))?$/,
  shapes: [
    { length: 6, pattern: 'gir0aa', splitAfter: 3 },
    { length: 5, pattern: `${A}[0-9]${INWARD}`, splitAfter: 2 },
    { length: 6, pattern: `${A}[0-9][0-9]${INWARD}`, splitAfter: 3 },
    { length: 6, pattern: `${A}${B}[0-9]${INWARD}`, splitAfter: 3 },
    { length: 7, pattern: `${A}${B}[0-9][0-9]${INWARD}`, splitAfter: 4 },
    { length: 6, pattern: `${A}[0-9][ABCDEFGHJKSTUW]${INWARD}`, splitAfter: 3 },
    { length: 7, pattern: `${A}${B}[0-9][ABEHMNPRVWXY]${INWARD}`, splitAfter: 4 },
  ],
}

const either = (...patterns: RegExp[]) => new RegExp(patterns.map(({ source }) => source).join('|'))

const IRISH_AREA = '(D6W|[AC-FHKNPRTV-Y][0-9]{2})'
const IRISH_PLACE = '[0-9AC-FHKNPRTV-Y]{4}'

/** Northern Ireland is served from here as well, with its British postcodes and numbers. */
const ireland: CountryRules = {
  postcode: either(new RegExp(`^${IRISH_AREA} ?${IRISH_PLACE}$`), greatBritain.postcode),
  phone: either(/^\(?(\+353|00353|0)( ?\(0\))?([ ()-]*[0-9]){7,9}$/, greatBritain.phone),
  shapes: [{ length: 7, pattern: `^${IRISH_AREA}${IRISH_PLACE}$`, splitAfter: 3 }, ...greatBritain.shapes],
}

const netherlands: CountryRules = {
  // The letter pairs SA, SD and SS are never issued.
  postcode: /^[1-9][0-9]{3} ?(?!sa|sd|ss)[a-z]{2}$/i,
  phone: either(
    /^((\+31)|(0031)|0)(\(0\)|)(\d{1,3})(\s|-|)(\d{8}|\d{4}\s\d{4}|\d{2}\s\d{2}\s\d{2}\s\d{2})$/,
    // This allows spaces and hyphens wherever people put them: +31 6 12345678, 020-123 45 67, (0297) 123456.
    /^\(?(\+31|0031|0)( ?\(0\))?([ ()-]*[0-9]){9}$/,
  ),
  shapes: [{ length: 6, pattern: '^[1-9][0-9]{3}(?!sa|sd|ss)[a-z]{2}$', splitAfter: 4 }],
}

const countries: Record<string, CountryRules> = {
  GB: greatBritain,
  IE: ireland,
  NL: netherlands,
} satisfies Record<keyof typeof StoreCountry, CountryRules>

const rulesOf = (countryCode: string) => countries[countryCode] ?? greatBritain

/** The pattern expects a postcode in capitals and with its space. */
export const getPostcodeRegex = (countryCode: string): RegExp => rulesOf(countryCode).postcode

/** The pattern expects a telephone number as it was typed. */
export const getPhoneNumberRegex = (countryCode: string): RegExp => rulesOf(countryCode).phone

/** Puts a postcode in capitals and inserts its space. Text that is not a postcode stays unchanged. */
export const getPostCodeTransform =
  (countryCode: string) =>
  (postcode: string): string => {
    const condensed = postcode.replace(/\s/g, '').toUpperCase()
    const shape = rulesOf(countryCode).shapes.find(
      ({ length, pattern }) => condensed.length === length && new RegExp(pattern, 'i').test(condensed),
    )
    return shape ? `${condensed.slice(0, shape.splitAfter)} ${condensed.slice(shape.splitAfter)}` : postcode
  }
