export const sum = <T>(rows: readonly T[], of: (row: T) => number) => rows.reduce((total, row) => total + of(row), 0);

/** The rows that share a key, in the order in which the keys first come. */
export function groupBy<T, K>(rows: readonly T[], keyOf: (row: T) => K): Map<K, [T, ...T[]]> {
  const groups = new Map<K, [T, ...T[]]>();
  for (const row of rows) {
    const key = keyOf(row);
    const group = groups.get(key);
    if (group) group.push(row);
    else groups.set(key, [row]);
  }
  return groups;
}

/** A share of a sum in tiyn, to the whole tenge. */
export const shareOf = (minor: number, bp: number) => Math.round((minor * bp) / 1_000_000) * 100;

export const basisPoints = (part: number, all: number) => (all === 0 ? 0 : Math.round((part * 10_000) / all));
