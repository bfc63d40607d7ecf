/*
 * Describes what the mark form holds while it is being typed, and turns it into a request body.
 * `firstDraft` gives the starting values, and `markOf` checks them against the tables at hand.
 */
import type { NewTableBlock, RestaurantTable, TableBlockReason } from "../../../core/api/tables";
import { isDay, readClock } from "../../../core/time/almaty";

export type MarkDraft = {
  tableId: string | null;
  date: string;
  time: string;
  duration: string;
  reason: TableBlockReason;
};

export const REASONS: readonly TableBlockReason[] = ["external_reservation", "walk_in", "unavailable"];
const MINUTES_MAX = 1440;

export const firstDraft = (today: string): MarkDraft => ({
  tableId: null,
  date: today,
  time: "19:00",
  duration: "120",
  reason: "external_reservation",
});

/**
 * Comparing as text gives the order of dates only for zero-padded year-month-day, so `isDay` has
 * to come first.
 */
export const isMarkDay = (text: string) => isDay(text) && text >= "1900-01-01" && text <= "2100-12-31";

/**
 * A table without the field counts as active; only an explicit false rules it out.
 */
export const isActive = ({ active }: RestaurantTable) => active !== false;

/** The mark that the form describes, still without its id; null while the form is not ready. */
export function markOf(draft: MarkDraft, tables: RestaurantTable[]): Omit<NewTableBlock, "id"> | null {
  const { date, time, reason } = draft;
  const table = tables.find(({ id }) => id === draft.tableId);
  // Digits only: "0120" becomes 120, while "1e2", which `Number` would read as 100, becomes 0 and
  // fails the range below.
  const minutes = /^\d+$/.test(draft.duration) ? Number(draft.duration) : 0;
  const timed = isMarkDay(date) && readClock(time, "strict") !== null && minutes >= 1 && minutes <= MINUTES_MAX;
  return table && isActive(table) && timed
    ? { table_id: table.id, date, time, duration_minutes: minutes, reason }
    : null;
}
