import { Spacing, SPACING_OUTSIDE } from './sizes'

/** Fields or lines across the whole of a wide window would be hard to follow from one to the next. */
export const WIDEST_COLUMN = 600

/** For a page with a form: what stands above and below it, and the button, keep to its sides. */
export const formColumn = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: WIDEST_COLUMN + 2 * SPACING_OUTSIDE,
} as const

/** The same column for what has no margins of its own, such as a button on a page that has them already. */
export const bareColumn = { ...formColumn, maxWidth: WIDEST_COLUMN } as const

/** Content of a page that is there to be read. */
export const textPage = {
  ...formColumn,
  paddingHorizontal: SPACING_OUTSIDE,
  paddingBottom: Spacing.M,
} as const
