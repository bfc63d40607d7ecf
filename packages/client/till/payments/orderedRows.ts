/*
 * Works out positions for lists ordered by a number, leaving the saving to the caller.
 */
import { type Step, swapped, withRecord } from "../kit/tillLists";

type Ordered = { id: string; position: number };

const LAST_POSITION = 999;

/** What to save so that the row has moved and positions run 0, 1, 2 in the order shown. */
export function reorder<R extends Ordered>(rows: readonly R[], id: string, step: Step): { row: R; position: number }[] {
  // With positions 0, 5, 9 and c moved up, the order is a, c, b: a keeps 0, while c is saved as 1
  // and b as 2. An unknown id saves nothing.
  const index = rows.findIndex((row) => row.id === id);
  if (index < 0) return [];
  return swapped(rows, index, step)
    .map((row, position) => ({ row, position }))
    .filter(({ row, position }) => row.position !== position);
}

/**
 * The -1 makes the first position 0 in an empty list. At the limit the result stays 999, so
 * positions can repeat.
 */
export const nextPosition = (rows: readonly Ordered[]) =>
  Math.min(LAST_POSITION, Math.max(-1, ...rows.map(({ position }) => position)) + 1);

export const mergeRows = <R extends Ordered>(rows: readonly R[], changed: readonly R[]): R[] =>
  changed.reduce<R[]>(withRecord, [...rows]).sort((a, b) => a.position - b.position);
