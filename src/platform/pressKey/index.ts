/** Spread on what is pressed. Phones' keyboards press whatever has the focus. */
export const pressKey = (_key: 'Enter' | ' ', _press: () => void): object => ({})
