// Phones' keyboards find their way by themselves.

/** Spread on what holds a row of tabs. */
export const tabRow: object = {}
/** Spread on each tab. */
export const tab = (_isActive: boolean): object => ({})
