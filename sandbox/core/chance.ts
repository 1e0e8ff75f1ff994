import { createHash } from 'node:crypto'

/**
 * Returns a pseudo-random number from 0 up to 1. It depends only on the key, so made-up data is the same at every
 * start.
 */
export const chance = (key: string) => createHash('sha256').update(key).digest().readUInt32BE() / 2 ** 32

export const chosen = <T>(list: readonly [T, ...T[]], key: string) =>
  list[Math.floor(chance(key) * list.length)] ?? list[0]

/** Makes up an id with the given number of digits. */
export const numberFor = (key: string, digits: number) =>
  `${Math.floor((1 + 9 * chance(key)) * 10 ** (digits - 1))}`
