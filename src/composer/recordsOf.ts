/** The entries of a list from outside; none of what is no list. */
export const recordsOf = <Entry extends object>(value: readonly Entry[] | undefined): Entry[] =>
  Array.isArray(value) ? value.filter((entry: Entry | null) => entry && typeof entry === 'object') : []
