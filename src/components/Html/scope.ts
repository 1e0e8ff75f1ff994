import type { TextStyle } from 'react-native'
import type { Align, Block, BlockContent, List as DrawnList, Table } from './blockTypes'
import { choosePalette, readColour, type Palette } from './legibility'
import { markerOf, type Marker } from './markers'
import {
  addDecoration,
  hasBorder,
  readDeclarations,
  readFontSize,
  readLength,
  readLook,
  type Attributes,
} from './ownStyles'
import type { Level } from './raisedText'
import {
  blockTags,
  decorationOf,
  headingSize,
  lookOf,
  preformattedTags,
  relativeSize,
  unseenTags,
} from './tags'

/**
 * Where blocks are put below one another. `below` is the space that the next one will have above it. A place in another
 * block names that block until it has got content: an empty one is never shown.
 */
export type Place = {
  blocks: Block[]
  below: number
  /** How many blocks are around it. */
  depth: number
  within?: { place: Place; block: BlockContent }
}

/** A list with its latest number, the step to the next one and the place of its latest item. */
export type List = { drawn: DrawnList; count: number; step: number; last?: Place }

/** What an element passes on to everything in it. */
export type Scope = {
  tag: string
  isHidden: boolean
  /** Whether the element stands on lines of its own. */
  isBlock: boolean
  /** Whether browsers draw the element apart from the words beside it, even without a space between them. */
  isApart: boolean
  hasItemsApart: boolean
  isHeading: boolean
  isPreformatted: boolean
  hasBorder: boolean
  align?: Align
  /** How the text differs from the base style. */
  look: TextStyle
  fontSize: number
  palette: Palette
  /** The background that has been drawn, as parts of a table leave theirs to the cells. */
  drawnPaper: string
  /** For raised or lowered text. Its look is for characters that are small already. */
  moved?: { level: Level; look: TextStyle }
  link?: string
  /** Where the element's blocks go. */
  into: Place
  /** The list around. */
  list?: List
  /** What stands before the items of a list. */
  marker: Marker
  /** The table around, within its cells. */
  table?: Table
}

/** Phones cannot draw thousands of views in one another. So below a certain depth, words get no lists or boxes. */
export const isTooDeep = ({ into }: Scope) => into.depth > 15

const alignments = new Map<string | undefined, Align>([
  ['left', 'left'],
  ['center', 'center'],
  ['middle', 'center'],
  ['right', 'right'],
])

/** The attribute of a table places the table itself, and not its text. */
const alignmentOf = (tag: string, { align }: Attributes) =>
  tag === 'center' ? tag : tag === 'table' ? undefined : align?.toLowerCase()

/** Tells whether browsers show nothing of an element. */
const isUnseen = (tag: string, { hidden, open }: Attributes, { display, visibility }: Attributes) =>
  unseenTags.has(tag) ||
  hidden !== undefined ||
  display === 'none' ||
  visibility === 'hidden' ||
  (tag === 'dialog' && open === undefined)

const isOnOwnLines = (tag: string, { display = '' }: Attributes) =>
  /^(block|flex|flow-root|grid|list-item|table)/.test(display) || (blockTags.has(tag) && display !== 'inline')

/** Tells whether browsers draw an element as a box of its own, which the lines along the text around it leave out. */
const isOwnBox = (tag: string, { display = '', float = 'none', position = '' }: Attributes) =>
  tag === 'button' || /^inline-/.test(display) || float !== 'none' || /^(absolute|fixed)/.test(position)

/** Tells whether browsers leave a space beside an element, such as a label at the right or a number of a formula. */
const isAside = (tag: string, { float, position = '' }: Attributes) =>
  float === 'right' || /^(absolute|fixed)/.test(position) || /^m[ino]$/.test(tag)

function choosePaletteOf(
  tag: string,
  attributes: Attributes,
  css: Attributes,
  around: Palette,
  page: Palette,
): Palette {
  const background = css['background-color'] ?? attributes.bgcolor ?? (tag === 'mark' ? 'yellow' : '')
  // A background may also name a picture and its place, in any order.
  const parts = background.match(/url\([^()]*\)|(rgb|hsl)a?\([^()]*\)|#?\w+/g)
  return choosePalette(
    around,
    {
      ink: readColour(css.color ?? (tag === 'font' ? attributes.color : undefined)),
      paper: readColour(parts?.find(readColour)),
    },
    page,
  )
}

/** Tells whether browsers raise or lower an element within its line so far that it shows. */
function readLevel(tag: string, css: Attributes, fontSize: number, outer: Scope): Level | undefined {
  const align = css['vertical-align'] ?? tag
  if (/^sup(er)?$/.test(align) || (/^(text-)?top$/.test(align) && fontSize < outer.fontSize)) return 'sup'
  if (align === 'sub') return 'sub'
  const [up, top, bottom] = [align, css.top, css.bottom].map((length) => readLength(length, fontSize))
  const shift = up ?? (css.position === 'relative' ? (top === undefined ? bottom : -top) : 0) ?? 0
  return Math.abs(shift) < fontSize / 6 ? undefined : shift > 0 ? 'sup' : 'sub'
}

/** Returns the same object if nothing changes, so that the words around an element without a look stay together. */
const restyle = (look: TextStyle, changes: TextStyle) =>
  Object.keys(changes).length ? { ...look, ...changes } : look

type PageColours = { palette: Palette; linkColour: string }

/** Returns the scope of an element within `outer`. */
export function openScope(tag: string, attributes: Attributes, outer: Scope, page: PageColours): Scope {
  const css = readDeclarations(attributes.style)
  const isBlock = isOnOwnLines(tag, css)
  if (outer.isHidden || isUnseen(tag, attributes, css)) return { ...outer, tag, isBlock, isHidden: true }

  const link = (tag === 'a' && attributes.href?.trim()) || outer.link
  const around =
    link === outer.link ? outer.palette : choosePalette(outer.palette, { ink: page.linkColour }, page.palette)
  const palette = isTooDeep(outer) ? around : choosePaletteOf(tag, attributes, css, around, page.palette)
  const fontSize =
    readFontSize(css['font-size'] ?? (tag === 'font' ? attributes.size : undefined), outer.fontSize) ??
    headingSize(tag) ??
    readFontSize(relativeSize(tag), outer.fontSize) ??
    outer.fontSize
  const decorationAround = outer.look.textDecorationLine ?? 'none'
  const textDecorationLine = addDecoration(
    isOwnBox(tag, css) ? 'none' : decorationAround,
    css['text-decoration-line'] ?? decorationOf(tag),
  )
  const changes: TextStyle = {
    ...((tag !== 'a' || link) && lookOf(tag)),
    ...readLook(css),
    ...(textDecorationLine !== decorationAround && { textDecorationLine }),
    ...(palette.ink !== outer.palette.ink && { color: palette.ink }),
    ...(!isBlock && palette.paper !== outer.palette.paper && { backgroundColor: palette.paper }),
  }
  const level = isBlock ? undefined : readLevel(tag, css, fontSize, outer)
  const moved = level ? { level, look: outer.look } : outer.moved
  const whiteSpace = css['white-space']
  return {
    ...outer,
    tag,
    isBlock,
    isApart: outer.hasItemsApart || isAside(tag, css),
    hasItemsApart: /flex|grid/.test(css.display ?? ''),
    isHeading: outer.isHeading || headingSize(tag) !== undefined,
    isPreformatted: whiteSpace
      ? /^(pre|break-spaces)/.test(whiteSpace)
      : outer.isPreformatted || preformattedTags.has(tag),
    hasBorder: hasBorder(css, tag) || Number(attributes.border) > 0,
    align: alignments.get(css['text-align'] ?? alignmentOf(tag, attributes)) ?? outer.align,
    look: restyle(outer.look, { ...changes, ...(fontSize !== outer.fontSize && { fontSize }) }),
    fontSize,
    palette,
    moved: moved && { ...moved, look: restyle(moved.look, changes) },
    marker: markerOf(tag, attributes, css) ?? outer.marker,
    link,
  }
}
