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

const luminances = new Map<string, number>()

/** Returns the brightness of a colour as the eye sees it, from 0 to 1, by the formula of the accessibility guidelines. */
function luminance(colour: string): number {
  const known = luminances.get(colour)
  if (known !== undefined) return known
  const value = Number(processColor(colour))
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((shift) => {
    const part = ((value >>> shift) & 255) / 255
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  })
  const brightness = 0.2126 * red + 0.7152 * green + 0.0722 * blue
  luminances.set(colour, brightness)
  return brightness
}

function contrast(one: string, other: string): number {
  const [dark = 0, bright = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b)
  return (bright + 0.05) / (dark + 0.05)
}

const isDark = ({ ink, paper }: Palette) => luminance(ink) > luminance(paper)

/** Text is drawn on many backgrounds, but its colour says whether they are dark or light. */
export const paletteOf = (ink: string): Palette => ({
  ink,
  paper: luminance(ink) > 0.4 ? Colours.BACKGROUND_DARK : Colours.BACKGROUND_LIGHT,
})

/**
 * Returns the colours within an element that asks for colours of its own: those that can be read, else those around it.
 * In dark mode a pale background is left out in any case, as it would glare.
 */
export function choosePalette(around: Palette, wanted: Partial<Palette>, page: Palette): Palette {
  const { ink = around.ink, paper = around.paper } = wanted
  const isOther = contrast(paper, around.paper) > 1.01
  const glares = isDark(page) && contrast(page.ink, paper) < LEGIBLE
  if (isOther && !glares && contrast(ink, paper) >= LEGIBLE) return { ink, paper }
  return contrast(ink, around.paper) >= LEGIBLE ? { ink, paper: around.paper } : around
}
