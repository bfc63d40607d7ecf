import { Refusal } from "../Refusal";
import { changeVersion } from "../repeats";
import type { World } from "../world";
import { TILL_CONFLICT } from "./inTill";

/** A PUT on a record of a list: a new id with version 0 creates it. Answers the record as it then stands. */
export function putRecord<T extends { id: string; version: number }>(
  world: World,
  rows: T[],
  { id, version: expected }: { id: string; version: number },
  make: (head: { id: string; version: number }, stored: T | undefined) => T,
): T {
  const stored = rows.find((row) => row.id === id);
  if (!stored && expected > 0) throw new Refusal(404, "NOT_FOUND", "No such record.");
  const next = make({ id, version: expected + 1 }, stored);
  const store = () => (stored ? Object.assign(stored, next) : rows.push(next));
  changeVersion(world, `record ${id}`, { stored: stored?.version ?? 0, expected }, next, store, TILL_CONFLICT);
  return stored ?? next;
}
