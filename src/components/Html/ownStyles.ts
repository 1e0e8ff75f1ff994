import type { TextStyle } from 'react-native'
import { normalizeSize } from '@/theme/normalizeSize'
import { fontSize as bodySize } from './htmlStyles'

export type Attributes = Record<string, string | undefined>

type Declaration = [property: string, value: string]

/** Splits `font: italic bold 12px/18px Arial` into the declarations that it stands for. */
const splitFont = (value: string): Declaration[] =>
  Object.entries({
    'font-style': /\bitalic\b/,
    'font-weight': /\b(bold|[1-9]00)\b/,
    'font-size': /(?<![-.\d])\d[\d.]*(px|pt|em|rem|%)/,
  }).map(([property, pattern]) => [property, pattern.exec(value)?.[0] ?? ''])

/** Splits `margin: 0 8px` into the declarations for the sides beside a text. */
function splitSides(property: string, value: string): Declaration[] {
  const [top = '', right = top, , left = right] = value.split(/\s+/)
  return [
    [`${property}-left`, left],
    [`${property}-right`, right],
  ]
}

/** These shorthands are read only for the one property that matters here. */
const shorthands = new Map([
  ['background', 'background-color'],
  ['list-style', 'list-style-type'],
  ['text-decoration', 'text-decoration-line'],
])

/** Reads a style attribute. Of two declarations of one property the last counts. */
export const readDeclarations = (style = ''): Attributes =>
  Object.fromEntries(
    style
      .toLowerCase()
      .split(';')
      .flatMap((declaration): Declaration[] => {
        const [name = '', ...rest] = declaration.split(':')
        const property = name.trim()
        const value = rest.join(':').replace('!important', '').trim()
        if (property === 'font') return splitFont(value)
        if (property === 'margin' || property === 'padding') return splitSides(property, value)
        return [[shorthands.get(property) ?? property, value]]
      }),
  )

const looks = new Map<string, TextStyle>([
  ...(['100', '200', '300', '400', '500', '600', '700', '800', '900', 'normal', 'bold'] as const).map(
    (fontWeight) => [`font-weight:${fontWeight}`, { fontWeight }] as const,
  ),
  ['font-weight:bolder', { fontWeight: 'bold' }],
  ['font-weight:lighter', { fontWeight: 'normal' }],
  ['font-style:normal', { fontStyle: 'normal' }],
  ['font-style:italic', { fontStyle: 'italic' }],
  ['font-style:oblique', { fontStyle: 'italic' }],
  ...(['none', 'uppercase', 'lowercase', 'capitalize'] as const).map(
    (textTransform) => [`text-transform:${textTransform}`, { textTransform }] as const,
  ),
])

/**
 * Returns what an element's own styles change in the look of its text. Only known values pass: some others crash the app
 * on Android, and sizes other than that of the font do not fit every screen.
 */
export const readLook = (css: Attributes): TextStyle =>
  Object.assign(
    {},
    ...Object.entries(css).map(([property, value]) => looks.get(`${property}:${value?.split(' ')[0]}`)),
  )

type Decoration = NonNullable<TextStyle['textDecorationLine']>

/** Adds the lines that an element draws along its text to those around it, which nothing within can remove. */
export function addDecoration(around: Decoration, own = ''): Decoration {
  const lines = (['underline', 'line-through'] as const).filter((line) => `${around} ${own}`.includes(line))
  return lines.length > 1 ? 'underline line-through' : (lines[0] ?? 'none')
}

/** Pixels in one of each unit, on a phone of usual width. */
const units: Record<string, number> = { px: 1, pt: 4 / 3, pc: 16, in: 96, cm: 37.8, mm: 3.78, vw: 3.9 }
/** Sizes in pixels, among them those of `<font size="1">` to 7. */
const sizes = new Map(
  Object.entries({
    ...{ 'xx-small': 9, 'x-small': 10, small: 13, medium: 16, large: 18, 'x-large': 24, 'xx-large': 32 },
    ...{ 1: 10, 2: 13, 3: 16, 4: 18, 5: 24, 6: 32, 7: 48 },
  }),
)
const smallest = normalizeSize(12)
/** In a larger font, words of usual length would not fit on a phone. */
const largest = normalizeSize(30)

/** Returns a length such as "-3.0pt" in the app's measure, or undefined for a text that is not a length. */
export function readLength(text = '', fontSize: number): number | undefined {
  const [, number, unit = ''] = /^(-?(?:\d+|\d*\.\d+))([a-z%]+)$/.exec(text) ?? []
  const relative = { em: fontSize, '%': fontSize / 100, rem: bodySize }
  return number ? Number(number) * (relative[unit as 'em'] ?? normalizeSize(units[unit] ?? 0)) : undefined
}

/** Returns a font size in the app's measure, or undefined for a text that is not a size. */
export function readFontSize(text: string | undefined, around: number): number | undefined {
  if (!text) return undefined
  const relative = { smaller: around / 1.2, larger: around * 1.2 }
  const size = readLength(text, around) ?? relative[text as 'smaller'] ?? normalizeSize(sizes.get(text) ?? 0)
  return size > 0 ? Math.min(Math.max(size, smallest), largest) : undefined
}

/** Tells whether an element has a border, of any width and colour: on any side of a cell, or else all around. */
export function hasBorder(css: Attributes, tag: string): boolean {
  const properties = /^(table|td|th)$/.test(tag)
    ? /^border(-(top|right|bottom|left))?(-width)?$/
    : /^border(-width)?$/
  return Object.entries(css).some(
    ([property, value = '']) => properties.test(property) && !/^(0|none|medium none|$)/.test(value),
  )
}
