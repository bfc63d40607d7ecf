/*
 * Checks the visible details and the spoken sentence of a row in English, over the defaults of
 * testBooking. Each case lists the changed fields, today's date, whether the row is fresh, and the
 * two expected texts.
 */
import type { VorodazeBooking } from "../../../core/api/bookings";
import { testBooking } from "../../testBooking";
import { bookingRowText } from "./bookingRowText";

const TODAY = "2025-01-05";
/**
 * 13:40 UTC is 18:40 in Almaty, the time that the confirmed case expects; the rejected case has
 * the same signal and must not mention it.
 */
const approaching = { approaching_at: "2025-01-05T13:40:00Z" };

test.each<[Partial<VorodazeBooking>, string, boolean, string, string]>([
  [{}, TODAY, true, "#AB12 · 2 guests", "New, 19:30, 2 guests, Aida, #AB12, Awaiting host"],
  [
    { status: "confirmed", kind: "takeaway", table_number: "5" },
    "2025-01-04",
    false,
    "#AB12 · Takeaway · Sun, 5 Jan",
    "Sun, 5 Jan at 19:30, Takeaway, Aida, #AB12, Confirmed · Takeaway",
  ],
  [
    { status: "confirmed", guest_removed: true, table_number: "", guest_signals: approaching },
    TODAY,
    false,
    "#AB12 · 2 guests",
    "19:30, 2 guests, Guest contact details deleted, #AB12, Confirmed · No table number, The guest is nearly there · tapped at 18:40",
  ],
  [
    { status: "rejected", status_reason: "pending_expired", guest_signals: approaching },
    TODAY,
    false,
    "#AB12 · 2 guests",
    "19:30, 2 guests, Aida, #AB12, Confirmation window expired",
  ],
])("the row of %j", (fields, today, fresh, meta, spoken) => {
  expect(bookingRowText(testBooking(fields), today, fresh, "en")).toMatchObject({ meta, spoken });
});
