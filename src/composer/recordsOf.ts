/** Returns the objects in an untrusted list, or an empty list if the value is not an array. */
export const recordsOf = <Entry extends object>(value: readonly Entry[] | undefined): Entry[] =>
  Array.isArray(value) ? value.filter((entry: Entry | null) => entry && typeof entry === 'object') : []
