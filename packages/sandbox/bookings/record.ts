import type { BookingVisit, NoShowDispute, NoShowMark, VorodazeBooking } from "../../client/core/api/bookings";
import type { Instant, Uuid } from "../../client/core/api/common";
import type {
  PosCheckReport,
  PosDispatchOptions,
  PosOperation,
  PosProvider,
  PosResolutionRequest,
  PosTable,
} from "../../client/core/api/pos";
import type { PreorderComposition } from "../../client/core/api/preorders";
import type { ScheduleDay, ScheduleException } from "../../client/core/api/schedule";
import type { RestaurantTable } from "../../client/core/api/tables";

/** What the bookings half keeps in the World. Types only: `world.ts` imports this file. Times in numbers are milliseconds. */
export type BookingsRecord = {
  bookings: StoredBooking[];
  venues: Record<Uuid, BookingVenue>;
};

export type BookingVenue = {
  tables: RestaurantTable[];
  /** Who has which table when: one calendar for bookings and everything else that keeps a table busy. */
  calendar: TableHold[];
  /** Null: never saved, they don't limit bookings. */
  hours: OpeningHours | null;
  pos: BookingPos | null;
  guest_data_terms: boolean;
};
export type TableHold = { holder: Uuid; table_id: Uuid; from: number; to: number };
export type OpeningHours = { version: number; week: ScheduleDay[]; exceptions: ScheduleException[] };

/** The outside POS as far as a booking needs it. */
export type BookingPos = {
  provider: PosProvider;
  version: number;
  ready: boolean;
  tables: PosTable[];
  order_defaults: PosDispatchOptions["order_defaults"];
  order_settings_revision: number;
};

export type StoredBooking = {
  card: Omit<VorodazeBooking, "visit">;
  visit: VisitFacts | null;
  /** A request without an answer expires then; null: never. */
  answer_until: number | null;
  operations: StoredOperation[];
  changes: AppliedChange[];
};

/** One entry for each call that really changed the booking. */
export type AppliedChange = ChangeOrigin & { at: Instant; what: string };
export type ChangeOrigin = { by: string; request_id: string | null; sent: unknown };

export type VisitFacts = Pick<BookingVisit, "marks_on" | "seated_at"> & {
  /** The venue's own till seats the guests. */
  till_seats: boolean;
  no_show: NoShowFacts | null;
};
export type NoShowFacts = Omit<NoShowMark, "can_withdraw" | "dispute"> & {
  dispute: Omit<NoShowDispute, "can_answer"> | null;
};

export type StoredOperation = Omit<PosOperation, "blocked_reason" | "can_recheck" | "can_resolve"> & {
  moved_at: number;
  /** Set by a test: stays as it is until the next word. */
  held: boolean;
  rechecked_at: number | null;
  resolved_with: PosResolutionRequest | null;
  order: PosOrder;
  next_check_at: number;
  report: PosCheckReport | null;
};
/** The order as the outside POS holds it; null: just as agreed with the guest. */
export type PosOrder = {
  readable: "fully" | "in part" | "no";
  total_minor: number | null;
  composition: PreorderComposition | null;
};
