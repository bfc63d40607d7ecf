/*
 * Checks how the inbox view answers an address that names a booking, another filter and another
 * venue. Each step feeds the view from one function into the next, and `shown` reduces the result
 * to ids, so that the order of the list is checked too.
 */
import { testBooking } from "../testBooking";
import { filtered, firstView, type InboxView, inVenue, requested, shownBookings } from "./inboxView";

const a = testBooking({ id: "a" });
const b = testBooking({ id: "b", status: "confirmed" });
const c = testBooking({ id: "c" });
const d = testBooking({ id: "d", status: "confirmed" });
const bookings = [a, b, c, d];
const shown = (view: InboxView) => shownBookings(view, bookings).map(({ id }) => id);
const first = firstView("p");

test("the address opens a booking once: a pending one first among its like, any other first of all", () => {
  const pending = requested(first, "c", bookings, false);
  expect(pending).toMatchObject({ filter: "pending", selected: "c", sheetOpen: true });
  expect(shown(pending)).toEqual(["c", "a"]);

  const all = filtered(pending, "all");
  // The same object comes back: "c" is handled already, so an address that still names it can't
  // undo the filter chosen since.
  expect(requested(all, "c", bookings, false)).toBe(all);
  expect(shown(all)).toEqual(["a", "b", "c", "d"]);

  const confirmed = requested(all, "d", bookings, true);
  expect(confirmed).toMatchObject({ filter: "all", selected: "d", sheetOpen: false });
  expect(shown(confirmed)).toEqual(["d", "a", "b", "c"]);
  expect(shown(filtered(confirmed, "confirmed"))).toEqual(["b", "d"]);
  expect(shown(filtered(confirmed, "all"))).toEqual(["a", "b", "c", "d"]);
});

test("a booking that has not been loaded yet is waited for", () => {
  // The request isn't marked as handled here, which lets a later load still open it.
  expect(requested(first, "late", bookings, true)).toBe(first);
  expect(requested(first, "late", [...bookings, testBooking({ id: "late" })], true).selected).toBe("late");
});

test("another venue keeps the filter and closes what was open", () => {
  const there = inVenue(requested(first, "d", bookings, false), "q");
  expect(there).toMatchObject({ placeId: "q", filter: "all", selected: null, sheetOpen: false, pinned: null });
});
