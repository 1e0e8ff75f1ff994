/** What the backend may leave out. */
export type Maybe<T> = T | null | undefined

/** The entries that a list of the backend has: it may lack some, or be missing itself. */
export const present = <T>(list: Maybe<readonly T[]>): NonNullable<T>[] =>
  list?.filter((entry): entry is NonNullable<T> => entry !== null && entry !== undefined) ?? []
