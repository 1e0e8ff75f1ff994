/** Phones leave the focus where it is. */
export const keepFocus = (): void => undefined
