import { startTransition, useState } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { useWindowSize } from '@/platform/size'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, fontScaleLimit } from '@/theme/typeScale'
import { useOnMount } from '@/utils/useOnMount'
import { ScrollWaypoint } from '../ScrollView/ScrollWaypoint'
import { Text } from '../Text/Text'
import type { Block, List, Table } from './blockTypes'
import { fontSize } from './htmlStyles'
import { PictureBlock } from './PictureBlock'
import { shareColumns } from './shareColumns'
import { TextBlock, type Page } from './TextBlock'

type BlocksProps = { blocks: Block[]; page: Page; portion?: number }
type BlockProps<Kind extends Block['kind']> = {
  block: Extract<Block, { kind: Kind }>
  page: Page
  style: ViewStyle
}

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

/** Makes room for the longest number of the list, so that all items begin at the same place. */
const numberWidth = ({ count }: List) => ({ minWidth: (0.3 + 0.6 * String(count).length) * fontSize })

function Marker({ block: { list, number, colour } }: { block: BlockProps<'item'>['block'] }) {
  const styles = useStyles(sheet)
  return list.isOrdered ? (
    <Text
      textTestId="html-ordered-list-indicator"
      style={[styles.number, list.count > 9 && numberWidth(list), { color: colour }]}
    >
      {`${number}.`}
    </Text>
  ) : (
    <View testID="html-unordered-list-indicator" style={[styles.dot, { backgroundColor: colour }]} />
  )
}

function TableBlock({ table, page, style }: { table: Table; page: Page; style: ViewStyle }) {
  const styles = useStyles(sheet)
  const { fontScale } = useWindowSize()
  const { rows, letters } = shareColumns(table.rows)
  const minWidth = letters * 0.6 * fontSize * Math.min(fontScale, fontScaleLimit(FontStyle.BODY))
  const isColoured = rows.some((cells) => cells.some(({ background }) => background))
  const content = rows.map((cells, row) => (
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
  ))
  // Broken words and numbers cannot be read, so a table that may be wider than a phone scrolls.
  return minWidth < 300 ? (
    <View style={style}>{content}</View>
  ) : (
    <ScrollView
      horizontal
      alwaysBounceHorizontal={false}
      style={[styles.scroller, style]}
      contentContainerStyle={[styles.wide, { minWidth }]}
    >
      {content}
    </ScrollView>
  )
}

function BlockView({ block, page, style }: { block: Block; page: Page; style: ViewStyle }) {
  const styles = useStyles(sheet)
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
    default:
      return (
        <View style={[styles[block.kind], style]}>
          <Blocks blocks={block.blocks} page={page} />
        </View>
      )
  }
}

/** The next blocks of a long text. They are drawn only when those before them stand, so that it opens at once. */
function Rest(props: BlocksProps) {
  const [isDue, setDue] = useState(false)
  useOnMount(() => startTransition(() => setDue(true)))
  return isDue && <Blocks {...props} />
}

/** Blocks below one another. The first `portion` fills more than a screen. */
export const Blocks = ({ blocks, page, portion = 40 }: BlocksProps) => (
  <>
    {blocks.slice(0, portion).map((block, index) =>
      block.anchors.reduce(
        (view, name) => (
          <ScrollWaypoint key={index} id={`#${name}`}>
            {view}
          </ScrollWaypoint>
        ),
        <BlockView key={index} block={block} page={page} style={{ marginTop: block.space * Spacing.S }} />,
      ),
    )}
    {blocks.length > portion && <Rest blocks={blocks.slice(portion)} page={page} portion={2 * portion} />}
  </>
)
