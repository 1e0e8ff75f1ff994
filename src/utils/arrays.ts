// None of these changes the list that it is given.

/** Moves the item at `from` to `to`. If an index is outside the list, the same list is returned. */
export function moveItemAtIndex<T>(list: readonly T[], from: number, to: number): readonly T[] {
  const isOutside = (index: number) => index < 0 || index >= list.length
  if (list.length < 2 || isOutside(from) || isOutside(to)) return list
  const moved = [...list]
  moved.splice(to, 0, ...moved.splice(from, 1))
  return moved
}

/** Moves the first occurrence of an item. If the item is not in the list, the same list is returned. */
export const moveItemToIndex = <T>(list: readonly T[], item: T, to: number): readonly T[] =>
  moveItemAtIndex(list, list.indexOf(item), to)

/** Starts the check of every item at once, and rejects when one of them does. */
export async function asyncFilter<T>(list: readonly T[], keeps: (item: T) => Promise<unknown>): Promise<T[]> {
  const results = await Promise.all(list.map((item) => keeps(item)))
  return list.filter((_, index) => results[index])
}

/** Splits a list into the items that match and the others. */
export function partition<T>(list: readonly T[], matches: (item: T) => unknown): [T[], T[]] {
  const parts: [T[], T[]] = [[], []]
  for (const item of list) parts[matches(item) ? 0 : 1].push(item)
  return parts
}

/** One of the items, each with the same chance. */
export const random = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)]
