import type { Attributes } from './ownStyles'
import { listTags } from './tags'

/** Returns what stands before a list's item of that number: "•", "2.", "b." or nothing. */
export type Marker = (number: number) => string

/** Counts a, b, … z, aa, ab and so on. */
const writeIn =
  (alphabet: string) =>
  (number: number): string => {
    const { length } = alphabet
    return number > 0
      ? writeIn(alphabet)(Math.floor((number - 1) / length)) + alphabet.charAt((number - 1) % length)
      : ''
  }
const latin = writeIn('abcdefghijklmnopqrstuvwxyz')
const greek = writeIn('αβγδεζηθικλμνξοπρστυφχψω')

const numerals = Object.entries({
  ...{ m: 1000, cm: 900, d: 500, cd: 400, c: 100, xc: 90, l: 50, xl: 40, x: 10, ix: 9, v: 5, iv: 4, i: 1 },
})
const roman = (number: number): string => {
  const [numeral, value] = (number < 4000 && numerals.find(([, least]) => number >= least)) || []
  return numeral && value ? numeral + roman(number - value) : ''
}

/** A number that cannot be written in letters, such as 0, is written in digits. */
const inLetters =
  (write: (number: number) => string): Marker =>
  (number) =>
    `${write(number) || number}.`
const inCapitals = (write: (number: number) => string) => inLetters((number) => write(number).toUpperCase())

export const dot: Marker = () => '•'
const digits: Marker = (number) => `${number}.`
const none: Marker = () => ''

/** The markers by their names in styles and in the attribute "type". */
const markers = new Map<string, Marker>([
  ...['disc', 'circle', 'square'].map((name) => [name, dot] as const),
  ...['1', 'decimal'].map((name) => [name, digits] as const),
  ...['a', 'lower-alpha', 'lower-latin'].map((name) => [name, inLetters(latin)] as const),
  ...['A', 'upper-alpha', 'upper-latin'].map((name) => [name, inCapitals(latin)] as const),
  ['lower-greek', inLetters(greek)],
  ...['i', 'lower-roman'].map((name) => [name, inLetters(roman)] as const),
  ...['I', 'upper-roman'].map((name) => [name, inCapitals(roman)] as const),
  ['none', none],
])

/** About how wide a marker is, as a multiple of its font size. */
export const widthOf = (marker: string) =>
  [...marker].reduce((width, one) => width + (/[.iI]/.test(one) ? 0.3 : /[A-Z]/.test(one) ? 0.8 : 0.6), 0)

/** Returns the marker for which an element asks. */
export function markerOf(tag: string, { type = '' }: Attributes, css: Attributes): Marker | undefined {
  // Browsers mark an item only as long as it is displayed as one.
  if (tag === 'li' && css.display && css.display !== 'list-item') return none
  // Browsers do not number a <ul>, or put dots into an <ol>, because of this attribute.
  const isKnown = tag === 'li' || (tag === 'ol') === (type.length === 1)
  const style = css['list-style-type'] ?? (isKnown ? type : '')
  const written = markers.get(style.split(' ').find((word) => markers.has(word)) ?? '')
  return written ?? (tag === 'ol' ? digits : listTags.has(tag) ? dot : undefined)
}
