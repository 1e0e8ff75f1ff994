/*
 * Turns text into SVG paths by reading glyph shapes straight from the typeface's TrueType files,
 * and measures and breaks text with the same data. `lettering`, `widthOf` and `fitted` all reach
 * the glyphs through `outlinesOf`, which opens a weight's file on first use and keeps its reader.
 * That reader maps a character to a glyph, decodes its points, lets `traced` turn them into path
 * data, and remembers the result. Measuring and drawing share the same advances, so a text that
 * was measured to fit is drawn at just that width.
 */
import { readFileSync } from 'node:fs'

/**
 * Texts are drawn as outlines of the app's typeface. Neither browsers nor phones load web fonts inside an image, and
 * their own fonts would make a label look different everywhere.
 */
const files = {
  light: '300Light',
  regular: '400Regular',
  medium: '500Medium',
  bold: '700Bold',
  black: '900Black',
}

export type Weight = keyof typeof files

/** A contour is a closed path: its starting point, and the path data from there. */
type Contour = { x: number; y: number; way: string }

/**
 * The advance is how far the next letter moves on, in font units and without letter spacing.
 */
type Outline = { contours: Contour[]; advance: number }

/** A point lies on the curve or is a control point. Coordinates are in font units. */
type Point = { x: number; y: number; on: boolean }

function openFont(weight: Weight) {
  const file = files[weight]
  // Inside the bundler, a resolved path ends with a query that names the importer.
  const [path = ''] = require.resolve(`@expo-google-fonts/jost/${file}/Jost_${file}.ttf`).split('?')
  // Reads the whole file at once and synchronously; all later reads are offsets into this buffer.
  const data = readFileSync(path.replace(/\?.*/, ''))
  // The font's directory follows a 12-byte header, with 16 bytes per table: the name in the first
  // four and the table's offset from byte 8.
  const tables = new Map<string, number>()
  for (let i = 0; i < data.readUInt16BE(4); i++) {
    const record = 12 + 16 * i
    tables.set(data.toString('latin1', record, record + 4), data.readUInt32BE(record + 8))
  }
  const table = (name: string) => tables.get(name) ?? 0
  const [head, loca, glyf, hmtx] = [table('head'), table('loca'), table('glyf'), table('hmtx')]
  // Glyph offsets are stored either as 32-bit numbers or as 16-bit numbers halved, which `start`
  // doubles again.
  const longOffsets = data.readInt16BE(head + 50) === 1
  // The last glyph with an advance of its own. Glyphs after it share that advance, hence the
  // `Math.min` below.
  const lastAdvance = data.readUInt16BE(table('hhea') + 34) - 1
  const characters = characterTable(data, table('cmap'))

  const start = (glyph: number) =>
    glyf + (longOffsets ? data.readUInt32BE(loca + 4 * glyph) : 2 * data.readUInt16BE(loca + 2 * glyph))

  function contours(glyph: number): Point[][] {
    const at = start(glyph)
    // Two equal offsets mean a glyph without a shape, such as a space. The offset table has one
    // entry more than there are glyphs, so the look at the next one also works for the last.
    if (at === start(glyph + 1)) return []
    const count = data.readInt16BE(at)
    // A negative count marks a composite glyph. Both kinds of data begin after a header of 10
    // bytes.
    return count < 0 ? composed(at + 10) : simple(at + 10, count)
  }

  /** Builds a composite glyph, such as an accented letter, from other glyphs. */
  function composed(at: number): Point[][] {
    const flags = data.readUInt16BE(at)
    const words = flags & 1
    const dx = words ? data.readInt16BE(at + 4) : data.readInt8(at + 4)
    const dy = words ? data.readInt16BE(at + 6) : data.readInt8(at + 5)
    // The number of bytes that an optional transform takes, needed to find where the next part
    // begins.
    const scale = flags & 8 ? 2 : flags & 0x40 ? 4 : flags & 0x80 ? 8 : 0
    // A part may be a composite itself, so this goes back through `contours` before shifting the
    // points.
    const part = contours(data.readUInt16BE(at + 2)).map((contour) =>
      contour.map(({ x, y, on }) => ({ x: x + dx, y: y + dy, on })),
    )
    return flags & 0x20 ? [...part, ...composed(at + (words ? 8 : 6) + scale)] : part
  }

  function simple(at: number, count: number) {
    const ends = Array.from({ length: count }, (_, i) => data.readUInt16BE(at + 2 * i))
    const total = (ends.at(-1) ?? -1) + 1
    let next = at + 2 * count
    // Steps over the hinting instructions, whose length comes first. The flags start right after
    // them.
    next += 2 + data.readUInt16BE(next)
    const flags: number[] = []
    while (flags.length < total) {
      const flag = data.readUInt8(next++)
      // A flag can stand for several points: with a repeat count of 3 it is pushed four times.
      const repeated = flag & 8 ? data.readUInt8(next++) : 0
      flags.push(...Array<number>(repeated + 1).fill(flag))
    }
    // Coordinates are stored as differences. A short one is a single byte whose sign is in the
    // `same` bit; for a long one, that bit means no change and no bytes at all.
    const coordinates = (short: number, same: number) => {
      let value = 0
      return flags.map((flag) => {
        if (flag & short) value += data.readUInt8(next++) * (flag & same ? 1 : -1)
        else if (!(flag & same)) {
          value += data.readInt16BE(next)
          next += 2
        }
        return value
      })
    }
    // All x values are stored before the y values and both calls advance `next`, so this order
    // must stay.
    const xs = coordinates(2, 16)
    const ys = coordinates(4, 32)
    const points = flags.map((flag, i) => ({ x: xs[i] ?? 0, y: ys[i] ?? 0, on: Boolean(flag & 1) }))
    // Ends of 3 and 7 give the points 0 to 3 and 4 to 7.
    return ends.map((end, i) => points.slice((ends[i - 1] ?? -1) + 1, end + 1))
  }

  const outlines = new Map<string, Outline>()
  return (character: string): Outline => {
    const known = outlines.get(character)
    if (known) return known
    // A character that the font lacks gets glyph 0, the font's own sign for a missing one.
    const glyph = characters(character.codePointAt(0) ?? 0)
    const outline = {
      contours: contours(glyph).map(traced),
      advance: data.readUInt16BE(hmtx + 4 * Math.min(glyph, lastAdvance)),
    }
    outlines.set(character, outline)
    return outline
  }
}

/** Maps character codes to glyphs, using the segment table that every font has for the common characters. */
function characterTable(data: Buffer, cmap: number) {
  const subtables = Array.from(
    { length: data.readUInt16BE(cmap + 2) },
    (_, i) => cmap + data.readUInt32BE(cmap + 8 + 8 * i),
  )
  const at = subtables.find((offset) => data.readUInt16BE(offset) === 4) ?? 0
  // The length in bytes of each of the parallel arrays: segment ends, starts, deltas and ranges.
  // The index therefore goes up in twos.
  const size = data.readUInt16BE(at + 6)
  return (code: number) => {
    for (let i = 0; i < size; i += 2) {
      // Segments are sorted by their end, so the first that ends at or after the code is the only
      // one that can hold it. If it starts later, the code falls in a gap.
      if (data.readUInt16BE(at + 14 + i) < code) continue
      const first = data.readUInt16BE(at + 16 + size + i)
      if (first > code) return 0
      const delta = data.readUInt16BE(at + 16 + 2 * size + i)
      const rangeAt = at + 16 + 3 * size + i
      const range = data.readUInt16BE(rangeAt)
      // The sum wraps at 16 bits: code 65 with a delta of 65500 gives glyph 29.
      if (!range) return (code + delta) & 0xffff
      // The range is a distance in bytes from its own position in the file, not from the start of
      // the table.
      const glyph = data.readUInt16BE(rangeAt + range + 2 * (code - first))
      return glyph && (glyph + delta) & 0xffff
    }
    return 0
  }
}

const between = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, on: true })

/** Between two control points the curve passes through their middle. */
function traced(contour: Point[]): Contour {
  // For the first point, `at(-1)` wraps round to the last, so two control points that meet across
  // the seam also get a middle.
  const full = contour.flatMap((point, i) => {
    const previous = contour.at(i - 1) ?? point
    return point.on || previous.on ? [point] : [between(previous, point), point]
  })
  const first = full.findIndex(({ on }) => on)
  // Turns the contour to begin at a point on the curve and repeats that point at the end. Rounding
  // the positions before taking differences keeps errors from adding up along the path.
  const [start, ...others] = [...full.slice(first), ...full.slice(0, first + 1)].map((point) => ({
    ...point,
    x: Math.round(point.x),
    y: Math.round(point.y),
  }))
  if (!start) return { x: 0, y: 0, way: '' }
  let way = ''
  let at = start
  // Control points are passed over and picked up by the point after them. From 0 0, a control at
  // 50 100 and an end at 100 0 give `q50 100 100 0`.
  others.forEach((point, i) => {
    if (!point.on) return
    const control = others[i - 1]
    way +=
      control && !control.on
        ? `q${control.x - at.x} ${control.y - at.y} ${point.x - at.x} ${point.y - at.y}`
        : `l${point.x - at.x} ${point.y - at.y}`
    at = point
  })
  return { x: start.x, y: start.y, way }
}

const fonts = new Map<Weight, (character: string) => Outline>()

function outlinesOf(text: string, weight: Weight) {
  const font = fonts.get(weight) ?? openFont(weight)
  fonts.set(weight, font)
  return [...text].map(font)
}

/** The size is in the picture's units, and the letter spacing in thousandths of the size. */
export type Type = { weight: Weight; size: number; spacing?: number }

/**
 * Advances are in font units and spacing in thousandths of the size, so with 1000 units to a size
 * they can simply be added.
 */
const unitsPerSize = 1000

/**
 * Starting at minus one spacing removes the gap after the last letter. Advances of 500 and 600
 * with a spacing of 20 at size 40 give 1120 × 40 / 1000 = 44.8.
 */
export const widthOf = (text: string, { weight, size, spacing = 0 }: Type) =>
  (outlinesOf(text, weight).reduce((width, { advance }) => width + advance + spacing, -spacing) * size) /
  unitsPerSize

type Place = { x: number; y: number; anchor?: 'start' | 'middle' | 'end'; fill: string }

/**
 * Joins all letters into one path in font units and leaves the size to the transform. Font
 * coordinates point up and SVG's point down, so the vertical scale is negative and y is the
 * baseline.
 */
export function lettering(text: string, type: Type, { x, y, anchor = 'start', fill }: Place) {
  const { weight, size, spacing = 0 } = type
  const shift = { start: 0, middle: 0.5, end: 1 }[anchor]
  let at = 0
  let path = ''
  for (const { contours, advance } of outlinesOf(text, weight)) {
    // Contour data is relative after its starting point, so shifting that point moves the whole
    // letter.
    for (const { x: left, y: up, way } of contours) path += `M${left + at} ${up}${way}z`
    at += advance + spacing
  }
  const scale = (size / unitsPerSize).toFixed(4)
  const left = (x - shift * widthOf(text, type)).toFixed(1)
  return `<path fill="${fill}" transform="translate(${left} ${y.toFixed(1)}) scale(${scale} -${scale})" d="${path}"/>`
}

/** Finds the largest size, and the line breaks, with which a text fits into an area. */
export function fitted(
  text: string,
  type: Omit<Type, 'size'>,
  { width, height, largest, leading }: { width: number; height: number; largest: number; leading: number },
) {
  const words = text.split(' ')
  // Tries 44, 42.24, 40.55 and so on, breaking the lines afresh each time. There is no smallest
  // size, so the area needs a positive width and height for the loop to end.
  for (let size = largest; ; size *= 0.96) {
    const fits = (line: string) => widthOf(line, { ...type, size }) <= width
    const lines = broken(words, fits)
    // The width is checked again because `broken` gives a word that is too wide a line of its own.
    if (lines.length * leading * size <= height && lines.every(fits)) return { size, lines }
  }
}

function broken(words: string[], fits: (line: string) => boolean) {
  const lines: string[] = []
  for (const word of words) {
    const longer = lines.length ? `${lines.at(-1)} ${word}` : word
    // Fills lines greedily: a word joins the last line if the longer line still fits, otherwise it
    // starts a new one.
    if (lines.length && fits(longer)) lines[lines.length - 1] = longer
    else lines.push(word)
  }
  return lines
}
