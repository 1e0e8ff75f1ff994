/** Phones' lists need no help. */
export const keepListsFilled = (): void => undefined
