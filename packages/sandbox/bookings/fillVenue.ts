import { almatyDay, DAY, HOUR, MINUTE } from "../almaty";
import { instant } from "../instant";
import { type ReadBy, record, text, whole } from "../read";
import type { World } from "../world";
import { demoDish, GUESTS } from "./demoDishes";
import { venueOf } from "./stored";
import { type GivenBooking, storedBooking } from "./storedBooking";

export const readFill = record({ place_id: text(), count: whole(1, 5000), open: whole() });

const CLOSED = ["completed", "completed", "completed", "cancelled", "rejected"] as const;

/** Many bookings at once, for measuring: `open` of them pending or confirmed, spread evenly over the list. */
export function fillVenue(world: World, { place_id, count, open }: ReadBy<typeof readFill>) {
  venueOf(world, place_id);
  const now = world.clock();
  for (let index = 0; index < count; index += 1) {
    const isOpen = Math.floor(((index + 1) * open) / count) > Math.floor((index * open) / count);
    world.bookings.bookings.push(storedBooking({ place_id, ...pastOrComing(index, isOpen, now) }, now));
  }
}

/** The number `index` from the newest on: an evening of the past weeks, or tomorrow's. */
export function pastOrComing(index: number, isOpen: boolean, now: number): GivenBooking {
  const status = isOpen ? (index % 2 ? "pending" : "confirmed") : (CLOSED[index % CLOSED.length] ?? "completed");
  // Nobody waits for an answer for days.
  const asked = status === "pending" ? now - (index % 50) * MINUTE : now - 2 * DAY - index * 2 * HOUR;
  const dishes = { items: [demoDish(index), demoDish(index + 3)] };
  return {
    status,
    created_at: instant(asked),
    booking_date: almatyDay(isOpen ? now + DAY : asked + DAY),
    booking_time: `${18 + (index % 4)}:${index % 2 ? "30" : "00"}`,
    guests_count: 1 + (index % 7),
    guest_name: GUESTS[index % GUESTS.length],
    guest_phone: `+7701${2000000 + index * 37}`,
    table_number: status === "pending" || status === "rejected" ? null : `Стол ${1 + (index % 12)}`,
    preorder: index % 4 === 0 ? { ...dishes, delivery_status: status === "completed" ? "sent" : "not_sent" } : null,
  };
}
