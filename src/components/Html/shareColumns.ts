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

/** About how many letters fit beside one another on a phone. */
const LINE = 40

/** The words of a cell. A picture or table takes the place of some. */
const wordsOf = (blocks: Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'text')
      return block.spans
        .map(({ text }) => text)
        .join('')
        .split(/[ \n]/)
    return 'blocks' in block ? wordsOf(block.blocks) : ['picture', 'picture']
  })

/**
 * Shares a table's width between its columns. Each gets room for its longest word, as far as there is any, and those
 * with long texts get more of the rest. Empty columns get nothing, as they only make space, which a phone does not have.
 * `letters` is the least width at which no word breaks.
 */
export function shareColumns(sections: Cell[][][]): { rows: PlacedCell[][]; letters: number } {
  const filled = sections
    .flatMap((rows) => {
      const taken: number[] = []
      return rows.map((row) => placeCells(row, taken).filter(({ blocks }) => blocks.length))
    })
    .filter((row) => row.length)

  const longestWords: number[] = []
  const shares: number[] = []
  for (const { start, columns, blocks } of filled.flat()) {
    if (columns > 1) continue
    const words = wordsOf(blocks)
    const letters = words.reduce((sum, word) => sum + word.length + 1, 0)
    longestWords[start] = words.reduce(
      (most, { length }) => Math.max(most, Math.min(length + 1, 15)),
      longestWords[start] ?? 0,
    )
    shares[start] = Math.max(shares[start] ?? 0, Math.sqrt(Math.min(letters, LINE)))
  }
  const sum = (numbers: number[], start = 0, end = numbers.length) =>
    numbers.slice(start, end).reduce((total, number) => total + (number || 0), 0)
  const letters = sum(longestWords)
  const rest = Math.max(LINE - letters, 0) / sum(shares)
  const weights = longestWords.map((word, column) => word + rest * (shares[column] ?? 0))
  for (const { start, end } of filled.flat()) if (!sum(weights, start, end)) weights[start] = 3
  const all = sum(weights)

  const placed = filled.map((row) =>
    row.map(({ blocks, background, start, end }, index) => ({
      blocks,
      background,
      width: sum(weights, start, end) / all,
      gap: sum(weights, row[index - 1]?.end ?? 0, start) / all,
    })),
  )
  return { rows: placed, letters }
}
