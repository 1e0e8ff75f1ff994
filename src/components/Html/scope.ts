import type { TextStyle } from 'react-native'
import type { Align, Block, BlockContent, List, Table } from './blockTypes'
import { choosePalette, readColour, type Palette } from './legibility'
import { hasBorder, readDeclarations, readFontSize, readLook, type Attributes } from './ownStyles'
import { blockTags, headingSize, lookOf, preformattedTags, relativeSize, unseenTags } from './tags'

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
  /** For raised or lowered text: the characters to use for those in `raisable`, and the look that goes with them. */
  digits?: { characters: string; look: TextStyle }
  link?: string
  /** Where the element's blocks go. */
  into: Place
  /** The list around, and its latest item. */
  list?: List & { last?: Place }
  /** Within an item: where the next item of its list goes. */
  besideItem?: Place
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

function choosePaletteOf(
  tag: string,
  attributes: Attributes,
  css: Attributes,
  around: Palette,
  page: Palette,
): Palette {
  const background = css['background-color'] ?? /#\w+|rgba?\([^()]*\)|^\w+$/.exec(css.background ?? '')?.[0]
  return choosePalette(
    around,
    {
      ink: readColour(css.color ?? (tag === 'font' ? attributes.color : undefined)),
      paper: readColour(background ?? attributes.bgcolor ?? (tag === 'mark' ? 'yellow' : undefined)),
    },
    page,
  )
}

/**
 * Phones cannot raise or lower a part of a text, and without that 10<sup>-9</sup> would read 10-9. So other characters
 * take the place of these.
 */
export const raisable = '0123456789+-−–'
const digits = new Map([
  ['sup', '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻⁻'],
  ['super', '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻⁻'],
  ['sub', '₀₁₂₃₄₅₆₇₈₉₊₋₋₋'],
])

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
  const changes: TextStyle = {
    ...((tag !== 'a' || link) && lookOf(tag)),
    ...readLook(css),
    ...(fontSize !== outer.fontSize && { fontSize }),
    ...(palette.ink !== outer.palette.ink && { color: palette.ink }),
    ...(!isBlock && palette.paper !== outer.palette.paper && { backgroundColor: palette.paper }),
  }
  const characters = digits.get(tag) ?? digits.get(css['vertical-align'] ?? '')
  const whiteSpace = css['white-space']
  return {
    ...outer,
    tag,
    isBlock,
    isApart: outer.hasItemsApart || css.float === 'right',
    hasItemsApart: /flex|grid/.test(css.display ?? ''),
    isHeading: outer.isHeading || headingSize(tag) !== undefined,
    isPreformatted: whiteSpace
      ? /^(pre|break-spaces)/.test(whiteSpace)
      : outer.isPreformatted || preformattedTags.has(tag),
    hasBorder: hasBorder(css, tag) || Number(attributes.border) > 0,
    align: alignments.get(css['text-align'] ?? alignmentOf(tag, attributes)) ?? outer.align,
    // The same object says that the look is the same, so that the words around an element without one stay together.
    look: Object.keys(changes).length ? { ...outer.look, ...changes } : outer.look,
    fontSize,
    palette,
    digits: characters ? { characters, look: outer.look } : outer.digits,
    link,
  }
}
