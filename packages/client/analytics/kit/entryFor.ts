/** A table's entry for a code of the server, which may be newer than the table. */
export const entryFor = <K extends string, V>(table: Record<K, V>, code: K): V | undefined =>
  Object.hasOwn(table, code) ? table[code] : undefined;
