import { placeId } from "../demoPlaces";
import type { World } from "../world";
import { coming } from "./demoBookings";
import { demoDish, GUESTS } from "./demoDishes";
import { fillVenue } from "./fillVenue";
import { type GivenBooking, storedBooking } from "./storedBooking";

export const SECONDS_UNTIL = [20, 50, 95, 160, 240, 330];

/** Guests go on booking during the first minutes, so that a page that has been opened to look around is alive. */
export function startArrivals(world: World) {
  // Tests need these venues empty.
  for (let venue = 3; venue <= 11; venue += 1)
    fillVenue(world, { place_id: placeId(venue), count: 16 - venue, open: 3 });
  for (const [index, seconds] of SECONDS_UNTIL.entries()) {
    setTimeout(() => {
      const now = world.clock();
      world.bookings.bookings.push(storedBooking(arrival(index, now), now));
    }, seconds * 1000).unref();
  }
}

/** Times at which the venue is open and still has tables. */
const CLOCKS = ["13:00", "12:30", "15:00", "14:00", "16:30", "17:00"];

export function arrival(index: number, now: number): GivenBooking {
  const guest = {
    guest_name: GUESTS[GUESTS.length - 1 - index],
    guest_phone: `+7707${4100200 + index * 1307}`,
    guests_count: 2 + (index % 4),
    ...coming(now, CLOCKS[index % CLOCKS.length] ?? "13:00"),
  };
  if (index % 3 === 1) {
    return { ...guest, kind: "takeaway", guests_count: 1, catalog_preorder: {} };
  }
  return index % 3 === 2
    ? { ...guest, preorder: { items: [demoDish(index, 2), demoDish(8)] } }
    : { ...guest, seating_area: "Терраса" };
}
