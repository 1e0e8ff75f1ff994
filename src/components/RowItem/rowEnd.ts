/**
 * For what ends a row, such as a value. Texts side by side shrink together: beside a long name an amount would break
 * after each digit.
 */
export const rowEnd = { flexShrink: 0, maxWidth: '65%' } as const
