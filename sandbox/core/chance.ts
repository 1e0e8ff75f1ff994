import { createHash } from 'node:crypto'

/** From 0 up to 1, by chance, but always the same for the same key: made-up data stays as it is from start to start. */
export const chance = (key: string) => createHash('sha256').update(key).digest().readUInt32BE() / 2 ** 32

export const chosen = <T>(list: readonly [T, ...T[]], key: string) =>
  list[Math.floor(chance(key) * list.length)] ?? list[0]

/** A number of so many digits, as records are known by. */
export const numberFor = (key: string, digits: number) =>
  `${Math.floor((1 + 9 * chance(key)) * 10 ** (digits - 1))}`
