// Made by "npm run generate" from collectionOption.graphql.
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Every field can be null, and so can the entries of `storeTimes` and `openingHours`, so check
 * each level before reading on. Coordinates and the price's amount are strings, while the
 * distance's `value` is a number.
 */
export type CollectionPlaceFragment = { id: string | null, type: string | null, cutoff: string | null, price: { amount: string | null, currency: string | null } | null, timeWindow: { from: string | null, to: string | null } | null, storeDetails: { storeId: string | null, name: string | null, address: string | null, coordinates: { longitude: string | null, latitude: string | null } | null, distance: { value: number | null, unit: string | null } | null, storeTimes: Array<{ day: string | null, openingHours: Array<string | null> | null } | null> | null } | null };
