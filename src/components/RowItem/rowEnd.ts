/**
 * The style for the last item of a row, such as a value. Without it, texts side by side shrink together, and an amount
 * beside a long name would wrap after each digit.
 */
export const rowEnd = { flexShrink: 0, maxWidth: '65%' } as const
