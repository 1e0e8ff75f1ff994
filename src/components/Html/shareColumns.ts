import type { Block, Cell } from './blockTypes'

/** A cell's width and the gap before it, as parts of the table's width. */
export type PlacedCell = Pick<Cell, 'blocks' | 'background'> & { width: number; gap: number }

/** Returns a row's cells with the columns that they cover. A tall cell of a row above may have moved them. */
function placeCells(row: Cell[], taken: number[]) {
  const isTaken = taken.map((rows) => rows > 0)
  taken.forEach((rows, column) => (taken[column] = Math.max(rows - 1, 0)))
  let column = 0
  return row.map((cell) => {
    while (isTaken[column]) column++
    const start = column
    column += cell.columns
    taken.length = Math.max(taken.length, column)
    taken.fill(cell.rows - 1, start, column)
    return { ...cell, start, end: column }
  })
}

/** Counts the letters of a cell. A picture takes the place of some. */
const lengthOf = (blocks: Block[]): number =>
  blocks.reduce((length, block) => {
    if (block.kind === 'text') return length + block.spans.reduce((sum, { text }) => sum + text.length, 0)
    return length + ('blocks' in block ? lengthOf(block.blocks) : 16)
  }, 0)

/**
 * Shares a table's width between its columns: those with long texts get more. Empty columns get nothing, as they only
 * make space, which a phone does not have.
 */
export function shareColumns(rows: Cell[][]): PlacedCell[][] {
  const taken: number[] = []
  const filled = rows
    .map((row) => placeCells(row, taken).filter(({ blocks }) => blocks.length))
    .filter((row) => row.length)

  const weights: number[] = []
  const weigh = (start = 0, end = 0) =>
    weights.slice(start, end).reduce((sum, weight) => sum + (weight || 0), 0)
  for (const { start, columns, blocks } of filled.flat())
    if (columns === 1)
      weights[start] = Math.max(weights[start] ?? 0, Math.sqrt(Math.min(Math.max(lengthOf(blocks), 6), 40)))
  for (const { start, end } of filled.flat()) if (!weigh(start, end)) weights[start] = 3
  const all = weigh(0, weights.length)

  return filled.map((row) =>
    row.map(({ blocks, background, start, end }, index) => ({
      blocks,
      background,
      width: weigh(start, end) / all,
      gap: weigh(row[index - 1]?.end, start) / all,
    })),
  )
}
