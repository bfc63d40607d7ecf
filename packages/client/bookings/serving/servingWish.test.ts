/*
 * Checks the minutes from a booked clock time to a wished instant, with unreadable or absent
 * values giving null.
 */
import { servingWishMinutes } from "./servingWish";

// 14:45Z reads 19:45 at +05:00, 15 minutes after 19:30; 19:00 would be -30 and wraps by a day to
// 1410.
test.each([
  ["2026-01-05T14:45:00Z", "19:30", 15],
  ["2026-01-05T19:30:00+05:00", "19:30", 0],
  ["2026-01-05T19:00:00+05:00", "19:30", 1410],
  ["2026-01-05T19:00:00", "19:30", null],
  ["2026-01-05T19:00:00+05:00", "19", null],
  [null, "19:30", null],
])("a wish for %s at a booking for %s is %s minutes later", (wish, bookingTime, minutes) => {
  expect(servingWishMinutes(wish, bookingTime)).toBe(minutes);
});
