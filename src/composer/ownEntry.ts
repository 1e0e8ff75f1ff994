/** What a table holds under a name that a layout gives. Own keys only: a layout may ask for "constructor". */
export const ownEntry = <T>(table: Readonly<Record<string, T>>, name: unknown): T | undefined =>
  typeof name === 'string' && Object.hasOwn(table, name) ? table[name] : undefined
