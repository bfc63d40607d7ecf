import type { TableAssignment } from "../../core/api/bookings";
import type { RestaurantTable } from "../../core/api/tables";

export type TablePick = {
  /** the booking may be confirmed */
  ready: boolean;
  /** the venue has a table directory, so one of its tables must be chosen */
  configured?: true;
  assignment?: TableAssignment;
};

export const NO_PICK: TablePick = { ready: false };

/** The minutes that a booking may take, 1 to 1440; null for any other text. */
export function readDuration(text: string): number | null {
  const minutes = /^\d+$/.test(text) ? Number(text) : 0;
  return minutes >= 1 && minutes <= 1440 ? minutes : null;
}

export const fits = (table: RestaurantTable, guests: number): boolean =>
  table.active !== false && table.capacity >= guests;

export function tablePick(
  tables: readonly RestaurantTable[] | null,
  guests: number,
  chosenId: string | null,
  duration: number | null,
): TablePick {
  if (!tables) return NO_PICK;
  if (tables.length === 0) return { ready: true };
  const chosen = tables.find((table) => table.id === chosenId && fits(table, guests));
  if (!chosen || duration === null) return { ready: false, configured: true };
  return { ready: true, configured: true, assignment: { table_id: chosen.id, duration_minutes: duration } };
}
