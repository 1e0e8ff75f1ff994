/** In browsers the focus moves into what has opened, which closes the keyboard, and returns to the field afterwards. */
export const closeKeyboard = (): void => undefined

/** A browser makes room for the keyboard by itself. */
export const getKeyboardTop = (): number => Infinity
export const onKeyboardShown = (): (() => void) => () => undefined
