/*
 * Checks the booking clock at its edges: the Almaty day change, the moment a booking starts, and
 * both ends of the pickup window.
 */
import { almatyBookingDate, isFutureBooking, isPickupTime, PICKUP_SEND_MIN_MINUTES } from "./bookingDates";

const at = (clock: string) => Date.parse(`2026-01-05T${clock}+05:00`);

test("a booking's day and time are Almaty's", () => {
  // 18:59:59Z is 23:59:59 on 31 December at +05:00, so one day on is 1 January.
  expect(almatyBookingDate(1, "2025-12-31T18:59:59Z")).toBe("2026-01-01");
  expect(isFutureBooking("2026-01-05", "19:30", at("19:29:59"))).toBe(true);
  expect(isFutureBooking("2026-01-05", "19:30", at("19:30:00"))).toBe(false);
  expect(isFutureBooking("2026-02-30", "19:30", at("19:00:00"))).toBe(false);
});

// An undefined minimum falls back to 20 minutes. "9:30" lacks its leading zero and is refused,
// though 30 minutes ahead would fit.
test.each([
  ["12:20", "12:00:00.000", undefined, true],
  ["12:20", "12:00:00.001", undefined, false],
  ["12:20", "12:10:00.000", PICKUP_SEND_MIN_MINUTES, true],
  ["15:00", "12:00:00.000", undefined, true],
  ["15:00", "11:59:59.999", undefined, false],
  ["9:30", "09:00:00.000", undefined, false],
])("picking up at %s, asked at %s, is possible: %s %s", (time, now, least, possible) => {
  expect(isPickupTime("2026-01-05", time, at(now), least)).toBe(possible);
});
