/**
 * The style for a text in a column that may be too short for its content. Browsers keep a text as high as its lines,
 * but phones shrink it, and iOS then drops the clipped line, which for a title is the whole text.
 */
export const wholeLines = { flexShrink: 0 } as const
