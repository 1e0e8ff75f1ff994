/** In browsers the focus moves into what has opened, which closes the keyboard, and returns to the field afterwards. */
export const closeKeyboard = (): void => undefined
