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

type Gaps = [before: boolean, after: boolean]
export const noGaps: Gaps = [false, false]

/** What an element passes on to everything in it. */
export type Scope = {
  tag: string
  isHidden: boolean
  /** Whether the element stands on lines of its own. */
  isBlock: boolean
  /** Whether browsers draw the element apart from the words before and after it, even without a space between them. */
  gaps: Gaps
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
  /^(block|flex|flow-root|grid|list-item|table)/.test(display) ||
  (blockTags.has(tag) && (display !== 'inline' || /^t(able|head|body|foot|[dhr])$/.test(tag)))

/** Tells whether browsers draw an element as a box of its own, which the lines along the text around it leave out. */
const isOwnBox = (tag: string, { display = '', float = 'none', position = '' }: Attributes) =>
  tag === 'button' || /^inline-/.test(display) || float !== 'none' || /^(absolute|fixed)/.test(position)

/** Tells whether browsers draw an element away from the text, such as a label at the right or a number of a formula. */
const isAside = (tag: string, { float, position = '' }: Attributes) =>
  float === 'right' || /^(absolute|fixed)/.test(position) || /^m[ino]$/.test(tag)

/** Tells whether words show that they are moved by that length, which is half a space. */
const isSeen = (length: number, fontSize: number) => length > fontSize / 7

/** Tells whether browsers leave a gap before and after an element. */
function findGaps(tag: string, css: Attributes, fontSize: number, align?: Align): Gaps {
  // A percentage is one of the page's width.
  const lengthOf = (property: string) => readLength(css[property]?.replace('%', 'vw'), fontSize) ?? 0
  const hasRoom = isOwnBox(tag, css) && lengthOf('width') + lengthOf('min-width') > 0
  const hasGap = (side: string) => isSeen(lengthOf(`margin-${side}`) + lengthOf(`padding-${side}`), fontSize)
  return [
    hasGap('left') || (hasRoom && (align === 'center' || align === 'right')),
    hasGap('right') || (hasRoom && align !== 'right'),
  ]
}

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

/** Tells whether browsers raise or lower an element that follows `before` so far that it shows. */
function readLevel(
  tag: string,
  css: Attributes,
  fontSize: number,
  outer: Scope,
  before = ' ',
): Level | undefined {
  const align = css['vertical-align'] ?? tag
  if (/^sup(er)?$/.test(align)) return 'sup'
  if (align === 'sub') return 'sub'
  // Editors also move whole numbers by a few pixels, to line them up. Only the end of a number or word is meant to differ.
  if (/[\s(£€$]/.test(before)) return undefined
  if (/^(text-)?top$/.test(align) && fontSize < outer.fontSize) return 'sup'
  const [up, top, bottom] = [align, css.top, css.bottom].map((length) => readLength(length, fontSize))
  const shift = up ?? (css.position === 'relative' ? (top === undefined ? bottom : -top) : 0) ?? 0
  return isSeen(Math.abs(shift), fontSize) ? (shift > 0 ? 'sup' : 'sub') : undefined
}

/** Returns the same object if nothing changes, so that the words around an element without a look stay together. */
const restyle = (look: TextStyle, changes: TextStyle) =>
  Object.keys(changes).length ? { ...look, ...changes } : look

type PageColours = { palette: Palette; linkColour: string }

/** Returns the scope of an element within `outer`. `before` is the last character in front of it on its line. */
export function openScope(
  tag: string,
  attributes: Attributes,
  outer: Scope,
  page: PageColours,
  before?: string,
): Scope {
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
  const align = alignments.get(css['text-align'] ?? alignmentOf(tag, attributes)) ?? outer.align
  const gaps: Gaps =
    outer.hasItemsApart || isAside(tag, css) ? [true, true] : findGaps(tag, css, fontSize, align)
  const level = isBlock ? undefined : readLevel(tag, css, fontSize, outer, gaps[0] ? ' ' : before)
  const moved = level ? { level, look: outer.look } : outer.moved
  const whiteSpace = css['white-space']
  return {
    ...outer,
    tag,
    isBlock,
    // What is raised or lowered differs from the words beside it without a space.
    gaps: level ? noGaps : gaps,
    hasItemsApart: /flex|grid/.test(css.display ?? ''),
    isHeading: outer.isHeading || headingSize(tag) !== undefined,
    isPreformatted: whiteSpace
      ? /^(pre|break-spaces)/.test(whiteSpace)
      : outer.isPreformatted || preformattedTags.has(tag),
    hasBorder: hasBorder(css, tag) || Number(attributes.border) > 0,
    align,
    look: restyle(outer.look, { ...changes, ...(fontSize !== outer.fontSize && { fontSize }) }),
    fontSize,
    palette,
    moved: moved && { ...moved, look: restyle(moved.look, changes) },
    marker: markerOf(tag, attributes, css) ?? outer.marker,
    link,
  }
}
