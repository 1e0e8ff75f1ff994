// Phones' keyboards move between tabs without our help.

/** Spread this on the container of a row of tabs. */
export const tabRow: object = {}
/** Spread on each tab. */
export const tab = (_isActive: boolean): object => ({})
