/** Keeps the first item for each key. */
export const oneOfEach = <T>(list: T[], key: (item: T) => unknown) => [
  ...list
    .reduce(
      (first, item) => (first.has(key(item)) ? first : first.set(key(item), item)),
      new Map<unknown, T>(),
    )
    .values(),
]
