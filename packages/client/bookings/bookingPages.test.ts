/*
 * Checks that reading a page again keeps the identity of unchanged bookings, on which skipped
 * redraws rest.
 */
import type { VorodazeBooking } from "../core/api/bookings";
import { allBookings, type BookingPages, withKnownRecords } from "./bookingPages";
import { testBooking } from "./testBooking";

const page = (...items: VorodazeBooking[]) => ({ items, next_cursor: null });
const pages = (...items: VorodazeBooking[]): BookingPages => ({ pages: [page(...items)], pageParams: [null] });
/**
 * A clone is equal but never identical, just like a newly parsed answer, so toBe can pass only if
 * the known object was put back.
 */
const copy = <T>(value: T): T => structuredClone(value);

test("after a poll only a changed booking is a new record, wherever it stands", () => {
  const [a, b, c] = [testBooking({ id: "a" }), testBooking({ id: "b" }), testBooking({ id: "c" })];
  const known = pages(a, b, c);
  expect(withKnownRecords(copy(page(a, b, c)), known)).toBe(known.pages[0]);

  const arrived = testBooking({ id: "new" });
  // The new booking moves a from place 0 to 1, and only b differs: a and c must return as the same
  // objects, b as a new one.
  const read = withKnownRecords(copy(page(arrived, a, { ...b, status: "confirmed" }, c)), known);
  const [first, second, third, fourth] = allBookings({ pages: [read], pageParams: [null] });
  expect(first).toEqual(arrived);
  expect([second === a, third === b, fourth === c]).toEqual([true, false, true]);
  expect(third?.status).toBe("confirmed");
});
