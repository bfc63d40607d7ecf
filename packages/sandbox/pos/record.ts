import type { Uuid } from "../../client/core/api/common";
import type { PosConnection } from "../../client/core/api/pos";
import type { TableBlockReason } from "../../client/core/api/tables";

/** What the bookings don't keep of a venue's outside POS and tables, by venue. Times are milliseconds. */
export type PosRecord = { connections: Map<Uuid, StoredConnection>; marks: StoredMark[] };

/** Outlives a removal of the connection, so that its version goes on counting. The keys are never kept. */
export type StoredConnection = {
  last_version: number;
  enabled: boolean;
  saved_at: number;
  last_success_at: number | null;
  excluded_count: number;
  /** Set by a test: stays as it is until the next save. */
  held: Pick<PosConnection, "status" | "last_error"> | null;
  names_revision: number;
};

export type StoredMark = {
  id: Uuid;
  place_id: Uuid;
  table_id: Uuid;
  reason: TableBlockReason;
  from: number;
  to: number;
  cancelled_at: number | null;
};
