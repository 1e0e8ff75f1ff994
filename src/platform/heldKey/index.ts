/** Phones press once, when the key is released. */
export const dropKeyRepeats = (): void => undefined
