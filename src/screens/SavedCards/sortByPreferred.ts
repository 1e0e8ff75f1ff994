type Preferable = { preferred: boolean | null }

/** The preferred card first, the others as they came. */
export const sortByPreferred = (a: Preferable, b: Preferable): number =>
  Number(Boolean(b.preferred)) - Number(Boolean(a.preferred))
