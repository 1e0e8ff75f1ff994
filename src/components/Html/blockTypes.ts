import type { TextStyle } from 'react-native'

export type Align = 'left' | 'center' | 'right'

/** Words of one look, which is given as the difference from the base style. */
export type Span = { text: string; look: TextStyle; link?: string }

export type Picture = {
  address: string
  label: string
  width?: number | `${number}%`
  height?: number
  link?: string
}

/** `markerWidth` is about the width of the widest marker so far, as a multiple of the font size. */
export type List = { markerWidth: number }
/** A cell may span several columns and rows, but ends with its section. */
export type Cell = { blocks: Block[]; background?: string; columns: number; rows: number }
/** The sections are the table's head, bodies and foot. */
export type Table = { sections: Cell[][][]; hasLines: boolean }

export type BlockContent =
  | { kind: 'text'; spans: Span[]; align?: Align; isHeading: boolean }
  | ({ kind: 'picture'; align?: Align } & Picture)
  /** The marker is "•", "2.", "b." or empty. */
  | { kind: 'item'; list: List; marker: string; colour: string; blocks: Block[] }
  | { kind: 'list' | 'indented'; blocks: Block[] }
  | { kind: 'framed'; background: string; hasBorder: boolean; blocks: Block[] }
  | ({ kind: 'table' } & Table)
  | { kind: 'line' }

export type Block = BlockContent & {
  /** The space above, in steps of `Spacing.S`. */
  space: number
  /** The names by which links such as "#returns" find the block. */
  anchors: string[]
}
