import { processColor } from 'react-native'
import { Colours } from '@/theme/colours'

/** The colour of a text and of what is behind it. */
export type Palette = { ink: string; paper: string }

/** The lowest contrast that can be read. Pure red on white, which editors use for warnings, has 4. */
const LEGIBLE = 3

/** Returns the colour if phones can read it and it covers what is behind it. */
export function readColour(text: string | undefined): string | undefined {
  const colour = text?.trim().replace(/^(?=[\da-f]{6}$)/i, '#')
  const value = colour && processColor(colour)
  return typeof value === 'number' && value >>> 24 > 127 ? colour : undefined
}

/** Returns the amounts of red, green and blue, from 0 to 255. */
function partsOf(colour: string): [red: number, green: number, blue: number] {
  const value = Number(processColor(colour))
  return [(value >>> 16) & 255, (value >>> 8) & 255, value & 255]
}

const luminances = new Map<string, number>()

/** Returns the brightness of a colour as the eye sees it, from 0 to 1, by the formula of the accessibility guidelines. */
function luminance(colour: string): number {
  const known = luminances.get(colour)
  if (known !== undefined) return known
  const [red, green, blue] = partsOf(colour).map((amount) => {
    const part = amount / 255
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  }) as [number, number, number]
  const brightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue
  luminances.set(colour, brightness)
  return brightness
}

function contrast(one: string, other: string): number {
  const [dark = 0, bright = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b)
  return (bright + 0.05) / (dark + 0.05)
}

/** Tells whether two backgrounds differ by more than the given amount. Yellow is hardly darker than white. */
const differ = (one: string, other: string, by: number) =>
  partsOf(one).some((amount, part) => Math.abs(amount - (partsOf(other)[part] ?? 0)) > by)

/** Text is drawn on many backgrounds, but its colour says whether they are dark or light. */
export const paletteOf = (ink: string): Palette => ({
  ink,
  paper: luminance(ink) > 0.4 ? Colours.BACKGROUND_DARK : Colours.BACKGROUND_LIGHT,
})

/**
 * Returns the background to draw for one that was chosen for white pages. In dark mode pale ones would glare. What is
 * almost white marks nothing and is left out, and others are darkened, so that marked words stay marked. They become too
 * dark for black text, which editors write on yellow.
 */
function adapt(paper: string, page: Palette): string | undefined {
  if (luminance(page.ink) < luminance(page.paper) || contrast(page.ink, paper) >= LEGIBLE) return paper
  if (!differ(paper, Colours.BACKGROUND_LIGHT, 24)) return undefined
  return `rgb(${partsOf(paper)
    .map((amount) => Math.round(0.35 * amount))
    .join(', ')})`
}

/**
 * Returns the colours within an element that asks for colours of its own. A text that could not be read on its background
 * gets another colour: that of the text around it if possible.
 */
export function choosePalette(around: Palette, wanted: Partial<Palette>, page: Palette): Palette {
  const adapted = wanted.paper && adapt(wanted.paper, page)
  const paper = adapted && differ(adapted, around.paper, 2) ? adapted : around.paper
  const inks = [wanted.ink, around.ink, page.ink, page.paper]
  return { ink: inks.find((ink) => ink && contrast(ink, paper) >= LEGIBLE) ?? page.ink, paper }
}
