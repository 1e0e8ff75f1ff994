/** Spread this on a pressable. Phones need nothing, as their keyboards press whatever has the focus. */
export const pressKey = (_key: 'Enter' | ' ', _press: () => void): object => ({})
