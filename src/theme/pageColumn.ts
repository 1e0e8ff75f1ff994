import { Spacing, SPACING_OUTSIDE } from './sizes'

/** Fields or lines across the whole of a wide window would be hard to follow from one to the next. */
export const WIDEST_COLUMN = 600

/** Centres the content of a form page in one column, including its button and what is above and below the form. */
export const formColumn = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: WIDEST_COLUMN + 2 * SPACING_OUTSIDE,
} as const

/** Like `formColumn`, for content without margins of its own, such as a button on a page that already has them. */
export const bareColumn = { ...formColumn, maxWidth: WIDEST_COLUMN } as const

/** The content style for a page of text. */
export const textPage = {
  ...formColumn,
  paddingHorizontal: SPACING_OUTSIDE,
  paddingBottom: Spacing.M,
} as const
