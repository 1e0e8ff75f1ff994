/*
 * Draws the blocks of an HTML page as native views, calling itself for the content of list items,
 * frames and table cells. `Blocks` sends each block through `BlockView`, which picks the component
 * for its kind, and wraps it in one scroll waypoint for each anchor name. The space above a block
 * becomes a margin that travels down as `style` to the outermost view. `page` is handed through
 * all levels unchanged.
 */
import { ScrollView, View, type ViewStyle } from 'react-native'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, fontScaleLimit } from '@/theme/typeScale'
import { ScrollWaypoint } from '../ScrollView/ScrollWaypoint'
import { Text } from '../Text/Text'
import type { Block, Table } from './blockTypes'
import { fontSize } from './htmlStyles'
import { PictureBlock } from './PictureBlock'
import { Portions } from './Portions'
import { shareColumns, type PlacedCell } from './shareColumns'
import { TextBlock, type Page } from './TextBlock'

type BlocksProps = { blocks: Block[]; page: Page }
/**
 * Picks the member of the `Block` union with the given kind, so `Marker` can rely on the fields of
 * an item.
 */
type BlockProps<Kind extends Block['kind']> = {
  block: Extract<Block, { kind: Kind }>
  page: Page
  style: ViewStyle
}

/**
 * Marker sizes are fractions of the font size, so they follow it. The dot starts at 0.55 and is
 * 0.4 high, which puts its centre at 0.75 of the font size. `wide` stacks the rows and fills the
 * scroll view, while the `minWidth` added to it lets a table grow beyond that.
 */
const sheet = createStyles({
  list: { paddingLeft: Spacing.S },
  indented: { paddingLeft: Spacing.M },
  item: { flexDirection: 'row' },
  itemContent: { flex: 1 },
  dot: {
    width: 0.4 * fontSize,
    height: 0.4 * fontSize,
    marginTop: 0.55 * fontSize,
    marginRight: Spacing.M,
    borderRadius: fontSize,
  },
  number: { flexShrink: 0, marginRight: Spacing.S, fontVariant: ['tabular-nums'] },
  framed: { padding: Spacing.S },
  border: { borderWidth: 1, borderColor: { light: Colours.BORDER, dark: Colours.BORDER_DARK } },
  line: { height: 1, backgroundColor: { light: Colours.BORDER, dark: Colours.BORDER_DARK } },
  scroller: { flexGrow: 0 },
  wide: { flexDirection: 'column', width: '100%' },
  row: { flexDirection: 'row' },
  lineBelow: { borderBottomWidth: 1, borderColor: { light: Colours.BORDER, dark: Colours.BORDER_DARK } },
  cell: { paddingVertical: Spacing.XS, paddingRight: Spacing.S },
  besideColour: { paddingLeft: Spacing.S },
})

/**
 * A bullet is drawn as a round view and other markers as text. An item without a marker gets no
 * view at all, so its content starts at the left edge.
 */
function Marker({ block: { list, marker, colour } }: { block: BlockProps<'item'>['block'] }) {
  const styles = useStyles(sheet)
  if (!marker) return null
  return marker === '•' ? (
    <View testID="html-unordered-list-indicator" style={[styles.dot, { backgroundColor: colour }]} />
  ) : (
    <Text
      textTestId="html-ordered-list-indicator"
      // All items of a list begin at the same place.
      style={[styles.number, { minWidth: list.markerWidth * fontSize, color: colour }]}
    >
      {marker}
    </Text>
  )
}

/**
 * Draws a table as rows of views whose widths are shares of the whole, and decides whether it has
 * to scroll sideways.
 */
function TableBlock({ table, page, style }: { table: Table; page: Page; style: ViewStyle }) {
  const styles = useStyles(sheet)
  const { fontScale } = useWindowSize()
  const { rows, letters } = shareColumns(table.sections)
  // Counts 0.6 of the font size for each letter, enlarged by the user's font scale up to the limit
  // for body text. With a font size of 16 and a scale of 1, 20 letters need 192 and fit, while 40
  // need 384 and make the table scroll.
  const minWidth = letters * 0.6 * fontSize * Math.min(fontScale, fontScaleLimit(FontStyle.BODY))
  // One coloured cell gives all cells the left padding. If just the coloured ones had it, texts in
  // the same column would not line up.
  const isColoured = rows.some((cells) => cells.some(({ background }) => background))
  // `width` and `gap` are fractions of the row. A cell with a width of 0.5 and a gap of 0.25
  // starts a quarter of the row after the cell before it and fills half of the row.
  const drawRow = (cells: PlacedCell[], row: number) => (
    <View key={row} style={[styles.row, table.hasLines && styles.lineBelow]}>
      {cells.map(({ blocks, background, width, gap }, column) => (
        <View
          key={column}
          style={[
            styles.cell,
            isColoured && styles.besideColour,
            { backgroundColor: background, width: `${100 * width}%`, marginLeft: `${100 * gap}%` },
          ]}
        >
          <Blocks blocks={blocks} page={page} />
        </View>
      ))}
    </View>
  )
  const content = <Portions items={rows} draw={drawRow} />
  // Broken words and numbers cannot be read, so a table that may be wider than a phone scrolls.
  return minWidth < 300 ? (
    <View style={style}>{content}</View>
  ) : (
    <ScrollView
      horizontal
      scrollsToTop={false}
      alwaysBounceHorizontal={false}
      style={[styles.scroller, style]}
      contentContainerStyle={[styles.wide, { minWidth }]}
    >
      {content}
    </ScrollView>
  )
}

/**
 * The kinds that `BlockView` does not handle itself. One that gets a case of its own there has to
 * be excluded here too.
 */
type Box = Exclude<Block, { kind: 'text' | 'picture' | 'table' }>

/**
 * Kept apart from `BlockView` so that the hook for dark mode runs for boxes and not for each text.
 */
function BoxView({ block, page, style }: { block: Box; page: Page; style: ViewStyle }) {
  const styles = useStyles(sheet)
  switch (block.kind) {
    case 'line':
      return <View style={[styles.line, style]} />
    case 'item':
      return (
        <View style={[styles.item, style]}>
          <Marker block={block} />
          <View style={styles.itemContent}>
            <Blocks blocks={block.blocks} page={page} />
          </View>
        </View>
      )
    // `style` comes last, so the margin from outside wins over the frame's own styles.
    case 'framed':
      return (
        <View
          style={[
            styles.framed,
            block.hasBorder && styles.border,
            { backgroundColor: block.background },
            style,
          ]}
        >
          <Blocks blocks={block.blocks} page={page} />
        </View>
      )
    // The remaining kinds serve as keys into the style sheet, so a new kind of plain container
    // needs a style of the same name.
    default:
      return (
        <View style={[styles[block.kind], style]}>
          <Blocks blocks={block.blocks} page={page} />
        </View>
      )
  }
}

/** It uses no styles that follow dark mode, because each of thousands of texts would listen for its changes. */
function BlockView({ block, page, style }: { block: Block; page: Page; style: ViewStyle }) {
  // The kinds with components of their own come first, and the rest fall through to `BoxView`.
  switch (block.kind) {
    case 'text':
      return <TextBlock {...block} page={page} style={style} />
    case 'picture':
      // The key makes another picture load anew where the one before it failed.
      return (
        <PictureBlock key={block.address} picture={block} align={block.align} page={page} style={style} />
      )
    case 'table':
      return <TableBlock table={block} page={page} style={style} />
    default:
      return <BoxView block={block} page={page} style={style} />
  }
}

/** Blocks below one another. */
export const Blocks = ({ blocks, page }: BlocksProps) => (
  <Portions
    items={blocks}
    draw={(block, index) =>
      block.anchors.reduce(
        (view, name) => (
          <ScrollWaypoint key={index} id={`#${name}`}>
            {view}
          </ScrollWaypoint>
        ),
        <BlockView key={index} block={block} page={page} style={{ marginTop: block.space * Spacing.S }} />,
      )
    }
  />
)
