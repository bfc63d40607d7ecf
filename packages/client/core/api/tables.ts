import type { Clock, Day, Instant, Uuid } from "./common";
import type { PosProvider } from "./pos";

export type RestaurantTable = {
  id: Uuid;
  name: string; // 1 to 40 characters
  capacity: number; // 1 to 50 seats
  version: number;
  zone?: string | null; // missing = none
  active?: boolean; // missing = true
  pos_provider?: PosProvider | null;
  pos_key?: string | null; // set when the table is made, never changed
};
export type RestaurantTableFields = { name: string; zone: string; capacity: number; active: boolean }; // zone "" = none
export type NewRestaurantTable = { id: Uuid } & RestaurantTableFields & {
    expected_pos_version?: number;
    pos_provider?: PosProvider;
    pos_key?: string;
  };
export type RestaurantTableChange = RestaurantTableFields & { expected_version: number };

export type TableBlockReason = "external_reservation" | "walk_in" | "unavailable";
/** A mark that a table is occupied outside the service. */
export type TableBlock = {
  id: Uuid;
  table_name: string;
  reason: TableBlockReason;
  starts_at: Instant;
  ends_at: Instant;
  cancelled_at?: Instant | null;
};
export type NewTableBlock = {
  id: Uuid;
  table_id: Uuid;
  date: Day;
  time: Clock;
  duration_minutes: number; // 1 to 1440
  reason: TableBlockReason;
};
export type TableBlockPage = { items: TableBlock[]; next_offset?: number | null };
