/*
 * Draws the artwork of a label as a string of SVG markup, front or back. For a front, `label`
 * looks up the style named in the wording's look and hands it the whole label and the part facing
 * the shopper. A style splits the front into a text area and a picture area, then joins a
 * background over the whole label, the lettering and a motif scaled to its area. Later strings
 * paint over earlier ones, so the order of the joined parts is the stacking order. The back swaps
 * the motif for grey rows and a barcode but takes the same arguments.
 */
import { barcode } from './barcode'
import { fitted, lettering, widthOf, type Type } from './lettering'
import { motifs, type MotifName } from './motifs'
import { box, circle, deeper, isDark, lighter, mixed, outline, path, placed, stroke, svg } from './shapes'

/** Describes a brand's packaging. */
export type Look = {
  /**
   * Picks the drawing function in `styles`. The carton in the packs also chooses the colour of its
   * side face by this key.
   */
  style: LabelStyle
  /** The colour of text and large areas. */
  main: string
  /**
   * Stripes, arches and waves use this; the `frame` and `block` styles leave it out.
   */
  accent: string
  /**
   * The background of most front styles; `block` and `sport` fill the label with a colour instead.
   */
  paper: string
  /** The colour of jars, tubs and bottles. */
  vessel: string
}

/** Holds a label's texts and picture. */
export type Wording = {
  brand: string
  look: Look
  title: string
  detail: string
  motif: MotifName
  /** The colour of the contents. */
  colour: string
}

export type Area = { x: number; y: number; width: number; height: number }

/**
 * Moves all four sides inwards, so the width and height lose twice the amount. A negative amount
 * grows the area, which `frame` uses for its border.
 */
const inset = ({ x, y, width, height }: Area, by: number): Area => ({
  x: x + by,
  y: y + by,
  width: width - 2 * by,
  height: height - 2 * by,
})

/** Share of a text's height that the brand takes, space included. */
const brandShare = 0.27

/**
 * Here `brand` and `text` are fill colours, whereas in `Wording` the brand is a name.
 */
type Letters = { align: 'start' | 'middle'; caps?: boolean; brand: string; text: string }

/** Draws the brand on top, then the title as large as it fits, then the strength or size. */
function letters(area: Area, { brand, title, detail }: Wording, { align, caps, ...fill }: Letters) {
  const { x, y, width, height } = area
  // The x is the left edge or the centre line of the area, and the anchor tells `lettering` which
  // of them it is.
  const at = { x: align === 'start' ? x : x + width / 2, anchor: align }
  const name = caps ? brand.toUpperCase() : brand
  const nameType: Type = { weight: caps ? 'medium' : 'bold', size: 1, spacing: caps ? 80 : -10 }
  // Width grows in proportion to size, so dividing the area's width by the width at size 1 gives
  // the largest size that fits. In an area 200 high the height allows 200 × 0.27 × 0.8 = 43.2,
  // just below the cap of 46.
  const nameSize = Math.min(height * brandShare * 0.8, width / widthOf(name, nameType), 46)
  const detailType: Type = { weight: 'medium', size: 1, spacing: 20 }
  const detailSize = Math.min(height * 0.12, width / widthOf(detail, detailType), 20)
  const top = y + height * brandShare
  // What remains below the brand, less one and a half sizes kept free for the detail at the
  // bottom.
  const room = height * (1 - brandShare) - detailSize * 1.5
  const { size, lines } = fitted(
    title,
    { weight: 'medium' },
    { width, height: room, largest: 44, leading: 1.06 },
  )
  // Centres the block of lines in the room, then goes down 0.82 of a size from the top of the
  // first line to its baseline. With a height of 200, a detail size of 20 and two lines at 44, the
  // room is 116 and the block 93.28, so the first baseline lies at 54 + 11.36 + 36.08 = 101.44
  // below the area's top.
  const first = top + (room - lines.length * size * 1.06) / 2 + size * 0.82
  return [
    lettering(name, { ...nameType, size: nameSize }, { ...at, y: y + nameSize * 0.76, fill: fill.brand }),
    ...lines.map((line, i) =>
      lettering(line, { weight: 'medium', size }, { ...at, y: first + i * size * 1.06, fill: fill.text }),
    ),
    lettering(detail, { ...detailType, size: detailSize }, { ...at, y: y + height - 1, fill: fill.text }),
  ].join('')
}

/** Puts the text above the picture, or beside it on a wide label. */
function divided({ x, y, width, height }: Area, share: number): { text: Area; image: Area } {
  // An area of 150 by 100 passes the limit of 125, so the text gets 93 and the picture 49 of the
  // width, with a gap of 8 between them. The share counts only for the stacked layout.
  if (width > height * 1.25) {
    const left = width * 0.62
    return {
      text: { x, y, width: left, height },
      image: { x: x + left + 8, y, width: width - left - 8, height },
    }
  }
  const above = height * share
  return {
    text: { x, y, width, height: above },
    image: { x, y: y + above + 8, width, height: height - above - 8 },
  }
}

/**
 * Motifs are drawn within 100 units around the origin, so the shorter side divided by 100 makes
 * one fill the area. `size` then lets a style enlarge or shrink it a little.
 */
const motifIn = ({ x, y, width, height }: Area, { motif, colour }: Wording, size = 1) =>
  placed(motifs[motif](colour), {
    x: x + width / 2,
    y: y + height / 2,
    scale: (Math.min(width, height) / 100) * size,
  })

const onColour = (colour: string) => (isDark(colour) ? '#ffffff' : deeper(colour, 0.75))

const ground = ({ x, y, width, height }: Area, colour: string) => box(x, y, width, height, colour)

/** A style gets the whole label, and the part of it that faces the shopper. */
type Style = (whole: Area, front: Area, wording: Wording) => string

/**
 * `satisfies` checks the functions yet keeps the exact keys, from which `LabelStyle` is derived. A
 * new style also needs a colour in the carton's table.
 */
const styles = {
  frame: (whole, front, wording) => {
    const { main, paper } = wording.look
    const { text, image } = divided(inset(front, 4), 0.57)
    // The border lies 6 outside the front while the texts start 4 inside it, which leaves 10
    // between them.
    const { x, y, width, height } = inset(front, -6)
    return (
      ground(whole, paper) +
      stroke(svg`M${x} ${y}h${width}v${height}h${-width}z`, main, 1.6) +
      letters(text, wording, { align: 'middle', caps: true, brand: main, text: main }) +
      motifIn(image, wording)
    )
  },
  band: (whole, front, wording) => {
    const { main, paper, accent } = wording.look
    const { text, image } = divided(front, 0.56)
    // Ends the band 3 above the line where `letters` starts the title's room, so the brand stands
    // on the main colour and the title on paper. Changing `brandShare` moves both together.
    const height = text.y + text.height * brandShare - whole.y - 3
    const middle = { x: image.x + image.width / 2, y: image.y + image.height / 2 }
    const radius = Math.max(image.height * 0.62, image.width * 0.42)
    // The disc comes before the band, which therefore hides whatever part of the disc reaches up
    // into it.
    return (
      ground(whole, paper) +
      circle(middle.x, middle.y + radius * 0.3, radius, lighter(wording.colour, 0.74)) +
      ground({ ...whole, height }, main) +
      ground({ ...whole, y: whole.y + height, height: 4 }, accent) +
      letters(text, wording, { align: 'start', brand: onColour(main), text: main }) +
      motifIn({ ...image, y: image.y + 5 }, wording, 1.06)
    )
  },
  block: (whole, front, wording) => {
    // The carton mixes its side face from the same colours with the same 0.35; the two must change
    // together.
    const colour = mixed(wording.colour, wording.look.main, 0.35)
    const { text, image } = divided(front, 0.58)
    const ink = onColour(colour)
    const radius = Math.min(image.width, image.height) * 0.56
    return (
      ground(whole, colour) +
      circle(image.x + image.width / 2, image.y + image.height / 2, radius, lighter(colour, 0.82)) +
      letters(text, wording, { align: 'start', brand: ink, text: ink }) +
      motifIn(image, wording)
    )
  },
  arch: (whole, front, wording) => {
    const { main, paper, accent } = wording.look
    const { text, image } = divided(front, 0.55)
    // Limits the arch to 1.1 times the picture's height. The semicircle starts `half` below the
    // picture's top, so its crown just touches that edge, and its legs run down to the bottom of
    // the whole label.
    const half = Math.min(image.width, image.height * 1.1) / 2
    const middle = image.x + image.width / 2
    const bottom = whole.y + whole.height
    return (
      ground(whole, paper) +
      path(
        svg`M${middle - half} ${bottom}V${image.y + half}A${half} ${half} 0 0 1 ${middle + half} ${image.y + half}V${bottom}Z`,
        lighter(accent, 0.3),
      ) +
      letters(text, wording, { align: 'middle', caps: true, brand: main, text: deeper(main, 0.2) }) +
      motifIn({ ...image, y: image.y + 6 }, wording, 0.86)
    )
  },
  sport: (whole, front, wording) => {
    const { main, accent } = wording.look
    const { x, y, width, height } = whole
    const { text, image } = divided(front, 0.56)
    // `divided` gives both areas the same height only when it puts them side by side, so this
    // tells which layout it chose.
    const wide = text.height === image.height
    // Both numbers are shares of the label's width or height. The stripe leans by 0.08 on a wide
    // label and 0.1 on a tall one. The accent runs to 1.2 so that it still covers the far corner
    // after the lean; the pack clips the surplus.
    const slant = (from: number, to: number) =>
      wide
        ? outline(
            svg`${x + width * from} ${y}, ${x + width * to} ${y}, ${x + width * (to - 0.08)} ${y + height}, ${x + width * (from - 0.08)} ${y + height}`,
          )
        : outline(
            svg`${x} ${y + height * from}, ${x + width} ${y + height * (from - 0.1)}, ${x + width} ${y + height * (to - 0.1)}, ${x} ${y + height * to}`,
          )
    return (
      ground(whole, main) +
      path(slant(0.7, 1.2), accent) +
      path(slant(0.665, 0.685), onColour(main)) +
      letters(text, wording, { align: 'start', caps: true, brand: accent, text: onColour(main) }) +
      motifIn({ ...image, y: image.y + 4 }, wording, 0.9)
    )
  },
  playful: (whole, front, wording) => {
    const { main, paper, accent } = wording.look
    const { x, y, width, height } = whole
    const { text, image } = divided(front, 0.58)
    const top = y + height * 0.68
    // Four waves of a quarter width span the label. Each `t` mirrors the control point before it,
    // so crests and troughs alternate, 12 units above and below the line.
    const step = width / 4
    return (
      ground(whole, paper) +
      path(
        svg`M${x} ${top}q${step / 2} -24 ${step} 0t${step} 0t${step} 0t${step} 0V${y + height}H${x}Z`,
        lighter(accent, 0.15),
      ) +
      letters(text, wording, { align: 'middle', brand: main, text: deeper(main, 0.4) }) +
      motifIn(image, wording, 1.04)
    )
  },
} satisfies Record<string, Style>

type LabelStyle = keyof typeof styles

export type Label = (whole: Area, front: Area, wording: Wording) => string

export const label: Label = (whole, front, wording) => styles[wording.look.style](whole, front, wording)

/** Draws the back label: unreadable small print, and a barcode that can be scanned. */
export const backLabel =
  (code: string): Label =>
  (whole, front, { brand, title, look }) => {
    const ink = look.main
    const { text, image } = divided(front, 0.68)
    const { x, y, width, height } = text
    // The title stays on one line here, so its width can shrink the size further.
    const size = Math.min(15, height * 0.11, width / widthOf(title, { weight: 'bold', size: 1 }))
    // Keeps 3.4 sizes for the title and brand, then counts rows 0.62 of a size apart. A text area
    // 125 high with a size of 13.75 gets 9 rows. In each group of five, the fourth row is short
    // like the end of a paragraph and the fifth is left blank.
    const rows = Math.floor((height - size * 3.4) / (size * 0.62))
    // The barcode is at most 62 high and stands on the bottom of its area.
    const codeHeight = Math.min(image.height, 62)
    return (
      ground(whole, look.style === 'sport' ? lighter(ink, 0.92) : look.paper) +
      ground({ ...whole, height: 7 }, ink) +
      lettering(title, { weight: 'bold', size }, { x, y: y + size, fill: ink }) +
      lettering(brand, { weight: 'regular', size: size * 0.9 }, { x, y: y + size * 2.2, fill: ink }) +
      Array.from({ length: Math.max(0, rows) }, (_, i) =>
        i % 5 === 4
          ? ''
          : box(
              x,
              y + size * 3 + i * size * 0.62,
              width * (i % 5 === 3 ? 0.55 : 0.98 - (i % 3) * 0.05),
              size * 0.2,
              lighter(ink, 0.5),
              1,
            ),
      ).join('') +
      barcode(code, {
        x: image.x,
        y: image.y + image.height - codeHeight,
        width: image.width,
        height: codeHeight,
      })
    )
  }
