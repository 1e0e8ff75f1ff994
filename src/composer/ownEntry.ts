/** Looks up a name from a layout in a table. Only own keys count, because a layout may ask for "constructor". */
export const ownEntry = <T>(table: Readonly<Record<string, T>>, name: unknown): T | undefined =>
  typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined
