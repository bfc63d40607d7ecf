import type { BookingStatusChange, VorodazeBooking } from "../../../core/api/bookings";
import { testBooking } from "../../testBooking";
import { hasArrived } from "./statusChange";

type Status = VorodazeBooking["status"];

test.each<[string, Status, BookingStatusChange, Status, boolean]>([
  ["got through", "pending", { status: "confirmed", table_number: "5" }, "confirmed", true],
  ["met a confirmation at another table", "pending", { status: "confirmed", table_number: "6" }, "confirmed", false],
  [
    "met a confirmation without its note",
    "pending",
    { status: "confirmed", hostess_notes: "Cake" },
    "confirmed",
    false,
  ],
  [
    "met a confirmation with a table that it left open",
    "pending",
    { status: "confirmed", table_number: "" },
    "confirmed",
    false,
  ],
  ["never arrived", "pending", { status: "confirmed" }, "pending", false],
  ["met another answer", "pending", { status: "confirmed" }, "rejected", false],
  ["changed only texts of a confirmed booking", "confirmed", { status: "confirmed" }, "confirmed", false],
])("a change whose answer was lost %s", (_, from, body, status, arrived) => {
  const change = { booking: testBooking({ status: from }), body };
  expect(hasArrived(change, testBooking({ status, table_number: "5" }), body.table_number)).toBe(arrived);
});

test("a request that expired meanwhile was not declined here", () => {
  const change = { booking: testBooking(), body: { status: "rejected" } } as const;
  expect(hasArrived(change, testBooking({ status: "rejected" }))).toBe(true);
  expect(hasArrived(change, testBooking({ status: "rejected", status_reason: "pending_expired" }))).toBe(false);
});
