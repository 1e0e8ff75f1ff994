import type { Block, BlockContent, Span } from './blockTypes'
import { paletteOf } from './legibility'
import { dot, widthOf } from './markers'
import type { Attributes } from './ownStyles'
import { readPicture } from './readPicture'
import { moveText } from './raisedText'
import { isTooDeep, noGaps, openScope, type List, type Place, type Scope } from './scope'
import { listTags, spaceOf } from './tags'
import { walkHtml } from './walkHtml'

export type HtmlOptions = {
  /** Tags that are left out with their content. */
  ignoreTags: string[]
  fontSize: number
  colour: string
  linkColour: string
}

const newList = (start = 1, step = 1): List => ({ drawn: { markerWidth: 0 }, count: start - step, step })
const newPlace = (depth = 0): Place => ({ blocks: [], below: 0, depth })

/** Newsletters are full of characters without any width. */
const isVisible = ({ text }: Span) => /[^\s\u00ad\u034f\u200b-\u200f\u2060]/.test(text)

/** Tells whether punctuation belongs close to the text before or after it, even if an editor has left a gap. */
const isClose = (before: string, after: string) =>
  /[\s([“‘„]/.test(before) || /^[\s.,;:!?)\]”’®™]/.test(after)

/** Tells whether a paragraph begins with one large letter, which belongs to the word after it. */
const isInitial = ([first, ...others]: Span[], after: string, { fontSize }: Scope) =>
  !others.length &&
  /^[A-ZÀ-Þ]$/.test(first?.text ?? '') &&
  /^[a-zß-ÿ]/.test(after) &&
  (first?.look.fontSize ?? 0) > fontSize

function readNumber(text = ''): number | undefined {
  const number = parseInt(text, 10)
  return Number.isSafeInteger(number) ? number : undefined
}
/** Reads how many columns a cell spans. */
const readColumns = (text: string | undefined) => Math.min(Math.max(readNumber(text) ?? 1, 1), 100)
/** Reads how many rows a cell spans. With 0 it spans all that follow. */
const readRows = (text: string | undefined) => Math.max(readNumber(text) ?? 1, 0) || Infinity

const spaceAround = (tag: string, outer: Scope) => (listTags.has(tag) && outer.list ? [0, 0] : spaceOf(tag))

/**
 * Turns HTML into blocks that the app can draw. They hold all words that a browser would show, in the same order,
 * whatever the tags around them. `below` is the space that remains at the end.
 */
export function readHtml(html: string, { ignoreTags, fontSize, colour, linkColour }: HtmlOptions): Place {
  const root = newPlace()
  const page = { palette: paletteOf(colour), linkColour }
  const base: Scope = {
    tag: '',
    isHidden: false,
    isBlock: true,
    gaps: noGaps,
    hasItemsApart: false,
    isHeading: false,
    isPreformatted: false,
    hasBorder: false,
    look: {},
    fontSize,
    palette: page.palette,
    drawnPaper: page.palette.paper,
    marker: dot,
    into: root,
  }
  const scopes = [base]
  const current = () => scopes[scopes.length - 1] ?? base

  /** Anchors that wait for the next block. */
  let anchors: string[] = []
  /** The text that has not come to the end of its block yet. */
  let line: { spans: Span[]; scope: Scope; lastCharacter?: string } | undefined
  /** The scope in which browsers leave a gap before the next word. */
  let gap: Scope | undefined

  function place(into: Place, block: BlockContent) {
    const { within } = into
    into.within = undefined
    if (within) place(within.place, within.block)
    // The first block of an item or a cell begins at its top, or the marker would stand above it.
    const space = into.blocks.length || into === root ? into.below : 0
    // Word leaves dozens of unused anchors, and each one takes a view.
    into.blocks.push({ ...block, space, anchors: anchors.slice(-20) })
    into.below = 0
    anchors = []
  }
  /** Makes the rest of a scope's content go into a block of its own. */
  function enter(scope: Scope, blockOf: (blocks: Block[]) => BlockContent) {
    const { blocks, ...place } = newPlace(scope.into.depth + 1)
    scope.into = { blocks, ...place, within: { place: scope.into, block: blockOf(blocks) } }
  }
  function addSpace({ into }: Scope, steps = 0) {
    into.below = Math.max(into.below, Math.min(into.below + steps, 2))
  }

  function addSpan(text: string, { look, link }: Pick<Scope, 'look' | 'link'>) {
    line ??= { spans: [], scope: current() }
    // Reading the end of the whole text instead takes seconds if the text is long and has thousands of breaks.
    line.lastCharacter = text.slice(-1)
    const last = line.spans[line.spans.length - 1]
    if (last?.look === look && last.link === link) last.text += text
    else line.spans.push({ text, look, link })
  }
  function addText(text: string) {
    const scope = current()
    const { isHidden, isPreformatted, moved, look, link } = scope
    if (isHidden) return
    if (gap && line && !isClose(line.lastCharacter ?? ' ', text) && !isInitial(line.spans, text, scope))
      addSpan(' ', gap)
    gap = undefined
    const before = line?.lastCharacter
    const collapsed = isPreformatted ? text : text.replace(/[ \t\n\r\f]+/g, ' ')
    const words = isPreformatted || !/[ \n]/.test(before ?? ' ') ? collapsed : collapsed.replace(/^ /, '')
    const parts = moved ? moveText(words, moved.level, before) : [words]
    parts.forEach((part, index) => {
      if (part) addSpan(part, { look: moved && index % 2 ? moved.look : look, link })
    })
  }
  function endLine() {
    if (!line) return
    const { spans, scope } = line
    const { into, align, isHeading } = scope
    line = undefined
    const last = spans[spans.length - 1]
    if (last) last.text = last.text.replace(/[ \n]+$/, '')
    if (spans.some(isVisible)) place(into, { kind: 'text', spans, align, isHeading })
    // Editors write an empty paragraph to leave more space.
    else if (spans.some(({ text }) => text.includes('\u00a0'))) into.below = 3
  }

  function openList(scope: Scope, outer: Scope, attributes: Attributes) {
    // Some editors put a list beside the item that it belongs to.
    const item = listTags.has(outer.tag) && outer.list?.last
    if (item) scope.into = item
    else enter(scope, (blocks) => ({ kind: 'list', blocks }))
    scope.list = newList(readNumber(attributes.start), attributes.reversed === undefined ? 1 : -1)
  }
  function openItem(scope: Scope, { list = newList(), palette }: Scope, attributes: Attributes) {
    list.count = readNumber(attributes.value) ?? list.count + list.step
    const marker = scope.marker(list.count)
    list.drawn.markerWidth = Math.max(list.drawn.markerWidth, widthOf(marker))
    // The marker stands outside of the item's own background.
    const { ink: colour } = scope.palette.paper === palette.paper ? scope.palette : palette
    enter(scope, (blocks) => ({ kind: 'item', list: list.drawn, marker, colour, blocks }))
    list.last = scope.into
  }
  function openCell(scope: Scope, table: NonNullable<Scope['table']>, attributes: Attributes) {
    const { blocks } = (scope.into = newPlace(scope.into.depth + 1))
    const { paper } = scope.palette
    const background = paper === scope.drawnPaper ? undefined : paper
    const [columns, rows] = [readColumns(attributes.colspan), readRows(attributes.rowspan)]
    table.sections.at(-1)?.at(-1)?.push({ blocks, background, columns, rows })
    table.hasLines ||= scope.hasBorder
    scope.hasBorder = false
    scope.drawnPaper = paper
    scope.list = undefined
  }
  function openBlock(scope: Scope, outer: Scope, attributes: Attributes) {
    const { tag, table } = scope
    endLine()
    addSpace(scope, spaceAround(tag, outer)[0])
    if (tag === 'table')
      scope.table = isTooDeep(outer) ? undefined : { sections: [], hasLines: scope.hasBorder }
    else if (/^t(head|body|foot)$/.test(tag)) table?.sections.push([])
    else if (tag === 'tr') table?.sections.at(-1)?.push([])
    if (/^(table|thead|tbody|tfoot|tr)$/.test(tag)) return
    if (tag === 'hr') return place(scope.into, { kind: 'line' })
    if (isTooDeep(outer)) return

    if (listTags.has(tag)) openList(scope, outer, attributes)
    else if (tag === 'li') openItem(scope, outer, attributes)
    else if ((tag === 'td' || tag === 'th') && table) openCell(scope, table, attributes)
    else if (tag === 'blockquote' || tag === 'dd') enter(scope, (blocks) => ({ kind: 'indented', blocks }))

    const { paper: background } = scope.palette
    if (background === scope.drawnPaper && !scope.hasBorder) return
    enter(scope, (blocks) => ({ kind: 'framed', background, hasBorder: scope.hasBorder, blocks }))
    scope.drawnPaper = background
  }
  function closeBlock({ tag, table, into }: Scope, outer: Scope) {
    endLine()
    if (tag === 'table' && table) place(outer.into, { kind: 'table', ...table })
    if (tag === 'li') into.below = 0
    addSpace(outer, spaceAround(tag, outer)[1])
  }

  function open(tag: string, attributes: Attributes) {
    const outer = current()
    // In a table's cell, a break separates values.
    const isIgnored = ignoreTags.includes(tag) && !(tag === 'br' && outer.table)
    // A break that is left out must not join the words around it.
    if (isIgnored && tag === 'br') addText(' ')
    const scope = isIgnored
      ? { ...outer, tag, isHidden: true }
      : openScope(tag, attributes, outer, page, gap ? ' ' : line?.lastCharacter)
    scopes.push(scope)
    if (scope.isHidden) return
    if (scope.gaps[0]) gap = outer
    if (scope.isBlock) openBlock(scope, outer, attributes)
    anchors.push(...[attributes.id, tag === 'a' && attributes.name].filter((name) => !!name).map(String))
    if (tag === 'br') addSpan('\n', scope)
    const picture = tag === 'img' && readPicture(attributes)
    if (!picture) return
    endLine()
    addSpace(scope, 1)
    place(scope.into, { kind: 'picture', align: scope.align, link: scope.link, ...picture })
    addSpace(scope, 1)
  }

  walkHtml(html, {
    open,
    text: addText,
    close() {
      const scope = scopes.pop() ?? base
      if (scope.isHidden) return
      if (scope.isBlock) closeBlock(scope, current())
      if (scope.gaps[1]) gap = current()
    },
  })
  endLine()
  return root
}
