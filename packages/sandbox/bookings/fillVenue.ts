import { instant } from "../account/sessions";
import { almatyDay, DAY, MINUTE } from "../almaty";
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

export function pastOrComing(index: number, isOpen: boolean, now: number): GivenBooking {
  const visit = isOpen ? now + DAY : now - DAY * (1 + Math.floor(index / 12));
  const status = isOpen ? (index % 2 ? "pending" : "confirmed") : (CLOSED[index % CLOSED.length] ?? "completed");
  return {
    status,
    created_at: instant(now - (index + 1) * 20 * MINUTE),
    booking_date: almatyDay(visit),
    booking_time: `${18 + (index % 4)}:${index % 2 ? "30" : "00"}`,
    guests_count: 1 + (index % 7),
    guest_name: GUESTS[index % GUESTS.length],
    guest_phone: `+7701${String(2000000 + index * 37).padStart(7, "0")}`,
    table_number: status === "pending" || status === "rejected" ? null : `Стол ${1 + (index % 12)}`,
    preorder:
      index % 4 === 0
        ? {
            items: [demoDish(index), demoDish(index + 3)],
            delivery_status: status === "confirmed" ? "not_sent" : "sent",
          }
        : null,
  };
}
