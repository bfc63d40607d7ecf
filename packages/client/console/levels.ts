import type { ManageLevel } from "../core/api/console";

/** "read" opens a tab, "low" its plain actions, "high" those confirmed with a passkey. */
export const LEVELS: Record<ManageLevel, number> = { off: 0, read: 1, low: 2, high: 3 };

/** A level that is missing or unknown opens nothing. */
export const allows = (have: ManageLevel | undefined, need: ManageLevel): boolean =>
  have !== undefined && LEVELS[have] >= LEVELS[need];
