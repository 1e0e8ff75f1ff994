/**
 * For a text in a column that may be too low for all that it holds. Browsers leave a text as high as its lines. Phones take
 * room from it, and an iPhone then leaves out the line that is cut: of a title, all of it.
 */
export const wholeLines = { flexShrink: 0 } as const
