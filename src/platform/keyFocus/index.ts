/** Spread on a view. Phones' keyboards scroll by themselves to what comes next. */
export const keyFocus = (_onArrive: () => void): object => ({})
