/*
 * Checks that a new demo world has room for the requests of its first minutes, whatever the hour
 * it starts. All arrivals are stored at once and then accepted one by one in the same world, so
 * each accepted booking leaves fewer free tables for the next.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createWorld } from "../createWorld";
import { FIRST_PLACE } from "../demoPlaces";
import { Refusal } from "../Refusal";
import { changeStatus } from "./changeStatus";
import { arrival, SECONDS_UNTIL } from "./startArrivals";
import { venueOf } from "./stored";
import { storedBooking } from "./storedBooking";

for (const clock of ["03:30", "09:00", "15:00", "18:40", "23:50"]) {
  test(`whoever starts at ${clock} can accept every request of the first minutes`, () => {
    const now = Date.parse(`2026-03-18T${clock}:00+05:00`);
    const world = createWorld(() => now);
    const { bookings } = world.bookings;
    bookings.push(...SECONDS_UNTIL.map((_, index) => storedBooking(arrival(index, now), now)));
    const { tables } = venueOf(world, FIRST_PLACE);
    // Trying the smallest table first keeps the large ones for large parties.
    const smallestFirst = [...tables].sort((a, b) => a.capacity - b.capacity);

    const accept = (booking: (typeof bookings)[number]) => {
      // A takeaway needs no table: its single choice is undefined, so it is confirmed without an
      // assignment.
      const choices = booking.card.kind === "takeaway" ? [undefined] : smallestFirst.filter(({ active }) => active);
      return choices.some((table) => {
        const table_assignment = table && { table_id: table.id, duration_minutes: 120 };
        try {
          changeStatus(world, booking, { status: "confirmed", table_assignment });
          return true;
        } catch (refusal) {
          // Only a refusal means that this table doesn't fit; any other error fails the test.
          assert.ok(refusal instanceof Refusal);
          return false;
        }
      });
    };
    const waiting = bookings.filter(({ card }) => card.status === "pending" && card.place_id === FIRST_PLACE);
    // More requests than the arrivals alone proves that the demo's own pending ones take part too.
    assert.ok(waiting.length > SECONDS_UNTIL.length);
    const left = waiting.filter((booking) => !accept(booking)).map(({ card }) => card.guest_name);
    assert.deepEqual(left, []);
  });
}
