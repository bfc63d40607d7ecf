import type { VenueRights } from "../vorodazeVenue";

/** Where to send an account from a page that refused it: never to a page that refuses it too. */
export function refusalExit(venue: VenueRights) {
  if (venue.reportsOnly && venue.analyticsOn) return { page: "analytics", label: "reports" } as const;
  if (venue.can("bookings")) return { page: "bookings", label: "toBookings" } as const;
  return { page: "restaurant", label: "restaurant" } as const;
}
