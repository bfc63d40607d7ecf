import type { ReactElement } from "react";

const MOST = 25;

/** A row that keeps its place among the groups, whatever comes or goes before it. */
export type Anchor = { row: string | null; place: number };

/** Where each row stands when the anchor keeps its place. */
export function firstPlace(rows: readonly ReactElement[], { row, place }: Anchor): number {
  const index = rows.findIndex(({ key }) => key === row);
  return index < 0 ? 0 : place - index;
}

export type RowGroup = { id: number; rows: ReactElement[] };

/** Neighbouring rows by the dozen. The anchor's group has the same id as before. */
export function rowGroups(rows: readonly ReactElement[], anchor: Anchor): RowGroup[] {
  const first = firstPlace(rows, anchor);
  const groups: RowGroup[] = [];
  for (const [index, row] of rows.entries()) {
    const id = Math.floor((first + index) / MOST);
    const last = groups.at(-1);
    if (last?.id === id) last.rows.push(row);
    else groups.push({ id, rows: [row] });
  }
  return groups;
}
