/*
 * Pins the exact English sentences of the home blocks and rows. Builders fill in a whole valid
 * record, so each case names just the fields that matter to it, and the clock is a constant handed
 * in where a wait is worded. The row cases pass title and sub through spokenLabel, which checks
 * both texts and their joining in one string.
 */
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import { vorodazeControlCopy } from "../../control/copy/controlCopy";
import { type BookingsDay, bookedLine, bookedTables, longestLine, waitingRequests } from "./bookingsWording";
import { vorodazeHomeCopy } from "./homeCopy";
import { controlRow, orderRow, reviewsRow, stopRow } from "./rowWording";
import { spokenLabel } from "./spokenLabel";

const text = vorodazeHomeCopy.en;
const TODAY = "2026-03-18";
/**
 * The same instant as 12:00 at +05:00, which lets a case below write an equal moment in another
 * offset.
 */
const NOON = "2026-03-18T07:00:00Z";
const access = { open: true };

/**
 * The given fields are spread last, so they win over the defaults: a pending table for two, today
 * at 19:30.
 */
const booking = (fields: Partial<VorodazeBooking>): VorodazeBooking => ({
  id: "b",
  code: "AB12",
  place_id: "p",
  kind: "table",
  status: "pending",
  booking_date: TODAY,
  booking_time: "19:30",
  created_at: NOON,
  guests_count: 2,
  guest_name: "Aida",
  guest_phone: "",
  guest_removed: false,
  preorder: null,
  catalog_preorder: null,
  visit: null,
  guest_signals: null,
  ...fields,
});
const day = (fields: Partial<BookingsDay>): BookingsDay => ({
  access,
  today: null,
  next_time: null,
  tomorrow: null,
  ...fields,
});

// "first" and "second" share one instant, written as 12:00+05:00 and 07:00Z. Compared as text
// "second" would win, so the stamps must be compared as times. The answered one is the oldest, yet
// drops out because it is not pending.
test("the request that has waited longest is the earliest in time, and of equal ones the first in the list", () => {
  const items = [
    booking({ id: "later", created_at: "2026-03-18T07:01:00Z" }),
    booking({ id: "answered", status: "confirmed", created_at: "2026-03-17T07:00:00Z" }),
    booking({ id: "first", created_at: "2026-03-18T12:00:00+05:00" }),
    booking({ id: "second" }),
  ];
  expect(waitingRequests(items).map(({ id }) => id)).toEqual(["first", "second", "later"]);
});

// A negative wait reads as 0 min, part minutes are cut (59.9 gives 59), a full hour drops its
// minutes, and a takeaway order tells no guest count.
test.each<[number, Partial<VorodazeBooking>, string]>([
  [-5, {}, "The longest: 0 min. It is today at 19:30, 2 guests."],
  [59.9, { guests_count: 1 }, "The longest: 59 min. It is today at 19:30, 1 guest."],
  [60, { booking_date: "2026-03-21" }, "The longest: 1 h. It is 21 March at 19:30, 2 guests."],
  [
    125,
    { kind: "takeaway", booking_date: "2026-03-19" },
    "The longest: 2 h 5 min. It is a takeaway order, tomorrow at 19:30.",
  ],
])("a request that has waited %s minutes", (minutes, fields, line) => {
  expect(longestLine(text, booking(fields), TODAY, Date.parse(NOON) + minutes * 60_000)).toBe(line);
});

// Zeros are passed over: with no bookings today next_time goes unsaid, and with none tomorrow so
// does that sentence.
test.each<[Partial<BookingsDay>, string]>([
  [{}, "No bookings for today."],
  [
    { today: { bookings: 0, guests: 0 }, next_time: "19:00", tomorrow: { bookings: 1 } },
    "No bookings for today. Tomorrow 1 booking.",
  ],
  [
    { today: { bookings: 2, guests: 5 }, next_time: "19:00", tomorrow: { bookings: 0 } },
    "Today 2 bookings, 5 guests. The next at 19:00.",
  ],
])("the day's bookings %j", (fields, line) => {
  expect(bookedLine(text, day(fields))).toBe(line);
});

// Four of the seven count: the pending one, the takeaway and tomorrow's drop out. The remainder
// comes from the day's own total when there is one, 7 - 3 = 4, and otherwise from the list, 4 - 3
// = 1. A removed guest loses the name but keeps the number of guests.
test("today's first three tables are listed, and the rest is counted", () => {
  const items = [
    booking({ status: "confirmed", booking_time: "21:00" }),
    booking({ status: "confirmed", booking_time: "20:00", table_number: "Terrace" }),
    booking({ status: "completed", booking_time: "13:00", guest_removed: true }),
    booking({ status: "confirmed", booking_time: "18:00" }),
    booking({ status: "pending", booking_time: "10:00" }),
    booking({ status: "confirmed", booking_time: "10:00", kind: "takeaway" }),
    booking({ status: "confirmed", booking_time: "10:00", booking_date: "2026-03-19" }),
  ];
  const { lines, more } = bookedTables(text, items, day({ today: { bookings: 7, guests: 20 } }), TODAY);
  expect(lines.map((line) => `${line.time} ${line.text}`)).toEqual([
    "13:00 2 guests",
    "18:00 Aida, 2 guests",
    "20:00 Aida, 2 guests · Terrace",
  ]);
  expect([more, bookedTables(text, items, day({}), TODAY).more]).toEqual([4, 1]);
});

const control = (fields: Partial<NonNullable<AnalyticsToday["control"]>>, owner = true) =>
  controlRow(vorodazeControlCopy.en.home, { access, state: "on", ...fields }, owner);
const stop = (count: number | null, first_name: string | null) => stopRow(text, { access, count, first_name });
const order = (products: number, amount_minor?: number) =>
  orderRow(text, { products, amount_minor, suppliers: 1, days: 7 });
const reviews = (count: number, unanswered: number, average: number | null) =>
  reviewsRow(text, { place_id: "p", name: "", shown_to_guests: true, count, unanswered, average }, "en");

// Amounts are in hundredths, so 150000 reads as 1 500 ₸, with non-breaking spaces in it. A null
// row leaves both parts undefined, which is expected to give an empty label.
test.each([
  [control({ count: 2, amount_minor: 150_000 }), "Needs attention: 2. Till control, 1\u00a0500\u00a0₸"],
  [control({ count: 2, yesterday: true }), "Needed attention yesterday: 2. Till control"],
  [control({}), "No findings. No operation over its threshold today"],
  [control({ state: "staff_terms" }), "Till control is off. The owner switches it on in «Reports → Control»"],
  [control({ state: "off" }, false), ""],
  [control({ access: { open: false } }), ""],
  [stop(0, null), "Nothing on the stop list. Guests in Tavo see the whole menu"],
  [stop(1, "Plov"), "1 dish on the stop list. Plov"],
  [stop(3, "Plov"), "3 dishes on the stop list. Plov and 2 more"],
  [stop(null, null), ""],
  [order(0), "Enough of everything. Nothing to order yet"],
  [order(1, 0), "1 item running low. The order is ready. Prices come with the first delivery"],
  [order(2, 9_900), "2 items running low. An order of about 99\u00a0₸"],
  [reviews(0, 0, null), "Reviews. No ratings yet"],
  [reviews(2, 0, null), "Every review has a reply. Ratings: 2"],
  [reviews(9, 1, 4), "1 review waits for a reply. 4.0 ★ from 9 ratings"],
])("a row: %j", (row, said) => {
  expect(spokenLabel(row?.title, row?.sub)).toBe(said);
});

// The null part leaves no gap, and the stop that ends the bookings sentence merges with the
// separator after it.
test("a spoken label doubles no full stop", () => {
  expect(spokenLabel("Bookings", null, "No bookings for today.", "Open")).toBe("Bookings. No bookings for today. Open");
});
