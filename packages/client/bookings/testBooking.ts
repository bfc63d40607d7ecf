import type { VorodazeBooking } from "../core/api/bookings";

/** The smallest booking, for tests. */
export const testBooking = (fields: Partial<VorodazeBooking> = {}): VorodazeBooking => ({
  id: "b",
  code: "AB12",
  place_id: "p",
  kind: "table",
  status: "pending",
  booking_date: "2025-01-05",
  booking_time: "19:30",
  created_at: "2025-01-05T10:00:00Z",
  guests_count: 2,
  guest_name: "Aida",
  guest_phone: "+77011234567",
  guest_removed: false,
  preorder: null,
  catalog_preorder: null,
  visit: null,
  guest_signals: null,
  ...fields,
});
