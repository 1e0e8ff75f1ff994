type Preferable = { preferred: boolean | null }

/** Sorts the preferred card first and keeps the order of the others. */
export const sortByPreferred = (a: Preferable, b: Preferable): number =>
  Number(Boolean(b.preferred)) - Number(Boolean(a.preferred))
