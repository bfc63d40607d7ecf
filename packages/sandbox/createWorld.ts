import type { B2BFeatures } from "../client/core/api/venues";
import { demoBookings } from "./bookings/demoBookings";
import { createAccounts } from "./demoAccounts";
import { demoPlaces } from "./demoPlaces";
import type { World } from "./world";

export function createWorld(clock: () => number = Date.now): World {
  const places = demoPlaces();
  return {
    clock,
    features: demoFeatures(),
    accounts: createAccounts(),
    sessions: [],
    challenges: new Map(),
    places,
    answers: new Map(),
    accepted: new Map(),
    bookings: demoBookings(places, clock()),
  };
}

/** Everything is on but the analytics, whose Home page doesn't exist yet: owners would land there. */
function demoFeatures(): B2BFeatures {
  return {
    editor: true,
    pos: true,
    till: true,
    stock: true,
    promotions: true,
    guest_orders: true,
    delivery: true,
    loyalty: true,
    solo_promotions: true,
    reviews: true,
    analytics: false,
    control: false,
    analytics_slice_c: false,
    staff: true,
    finance: true,
    kiosk: true,
    api: true,
    kaspi_terminal: true,
    training: true,
  };
}
