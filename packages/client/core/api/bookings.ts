import type { Clock, Day, Instant, Sparse, Uuid } from "./common";
import type { CatalogPreorder, Preorder } from "./preorders";

export type VorodazeBooking = {
  id: Uuid;
  code: string; // short reference, shown after "#"
  place_id: string;
  kind: "table" | "takeaway";
  status: "pending" | "confirmed" | "completed" | "rejected" | "cancelled" | "no_show";
  status_reason?: "pending_expired" | null; // rejected because nobody answered in time
  booking_date: Day;
  booking_time: Clock;
  created_at: Instant;
  guests_count: number;
  guest_name: string;
  guest_phone: string;
  guest_removed: boolean; // the guest's data were deleted: name and phone empty
  seating_area?: string | null;
  special_requests?: string | null;
  occasion?: string | null; // free text, as the guest's application stored it
  table_number?: string | null;
  hostess_notes?: string | null; // free text of the venue
  preorder: Preorder | null;
  catalog_preorder: CatalogPreorder | null;
  visit: BookingVisit | null;
  guest_signals: GuestSignals | null;
};
/** What answers a change. With 204 it was made, too, but the record has to be read. */
export type BookingAnswer = Sparse<VorodazeBooking> | undefined;
export type BookingsPage = { items: VorodazeBooking[]; next_cursor: string | null };
export type GuestSignals = {
  approaching_at?: Instant | null;
  kitchen_started_at?: Instant | null;
  reminder?: "coming" | "no_answer" | null;
};
export type BookingStatusChange = {
  status: "confirmed" | "rejected" | "completed" | "cancelled";
  table_number?: string; // at most 40 characters, may be ""
  hostess_notes?: string; // at most 1000 characters
  pos_dispatch?: PosDispatch;
  table_assignment?: TableAssignment;
  rejection_reason?: "no_tables" | "cannot_prepare" | "other"; // only with "rejected"
};
export type TableAssignment = { table_id: Uuid; duration_minutes: number }; // 1 to 1440
export type PosDispatch = { duration_minutes: number; order_settings_revision?: number } & (
  | { provider: "iiko"; table_ids: [string]; order_type_id?: string }
  | { provider: "rkeeper"; table_code: number; order_type_code?: number; order_category_code?: number }
);
export type VisitRefusal =
  "not_confirmed" | "too_early" | "too_late" | "seated" | "has_order" | "already_marked" | "takeaway" | "terms" | "off";
export type BookingVisit = {
  marks_on: boolean;
  terms_accepted: boolean;
  seated_at: Instant | null;
  can_seat: boolean;
  seat_refusal: VisitRefusal | "till" | null; // "till": the venue's own till seats the guests
  can_mark: boolean;
  mark_refusal: VisitRefusal | null;
  mark_opens_at: Instant | null; // with "too_early"
  no_show: NoShowMark | null;
};
export type NoShowMark = {
  state: "in_force" | "disputed" | "removed";
  source: "restaurant" | "team"; // "team": the service's staff, on the venue's word
  marked_by_name: string | null;
  marked_at: Instant;
  removed_reason:
    | "restaurant_withdrew"
    | "restaurant_mistake"
    | "no_answer"
    | "no_written_confirmation"
    | "team_decision"
    | null;
  can_withdraw: boolean;
  withdraw_until: Instant;
  dispute: NoShowDispute | null;
};
export type NoShowDispute = {
  channel: "guest" | "approach"; // "approach": the guest had signalled being nearly there
  decided_at: Instant | null;
  decision: "kept" | "removed" | null; // null while open
  can_answer: boolean;
  answer_due_at: Instant;
  answer: "no_show" | "mistake" | null;
};
export type NoShowAnswer = { answer: "no_show" | "mistake"; comment?: string }; // at most 500 characters, never blank
export type GuestDataTermsState = { marks_on: boolean; accepted: boolean; can_accept: boolean }; // can_accept: the owner only
