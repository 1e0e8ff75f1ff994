/** A value that the backend may leave out. */
export type Maybe<T> = T | null | undefined

/** Returns a backend list without its null entries, or an empty list if the list itself is missing. */
export const present = <T>(list: Maybe<readonly T[]>): NonNullable<T>[] =>
  list?.filter((entry): entry is NonNullable<T> => entry !== null && entry !== undefined) ?? []
