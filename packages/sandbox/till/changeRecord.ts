import { Refusal } from "../Refusal";
import { changeVersion } from "../repeats";
import type { World } from "../world";
import { TILL_CONFLICT } from "./inTill";

/** A deleted record stays, marked, so that a repeated delete can be answered like the first. */
export type Stored = { id: string; version: number; removed?: boolean };

export const standing = <T extends Pick<Stored, "removed">>(records: T[]) => records.filter(({ removed }) => !removed);

/** Writes `change` over the version that was read. `first` runs before it, not for a repeat, and may still refuse. */
export function changeRecord<T extends Stored>(
  world: World,
  stored: T,
  expected: number,
  change: Partial<T>,
  first = () => {},
) {
  const apply = () => {
    if (stored.removed) throw new Refusal(404, "NOT_FOUND", "No such record.");
    first();
    Object.assign(stored, change, { version: expected + 1 });
  };
  changeVersion(world, `record ${stored.id}`, { stored: stored.version, expected }, change, apply, TILL_CONFLICT);
}
