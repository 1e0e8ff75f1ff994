/** The entries that a list of the backend has: it may lack some, or be missing itself. */
export const present = <T>(list: readonly T[] | null | undefined): NonNullable<T>[] =>
  list?.filter((entry): entry is NonNullable<T> => entry !== null && entry !== undefined) ?? []
