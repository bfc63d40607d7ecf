import { almatyDay } from "./almaty";
import { demoBookings } from "./bookings/demoBookings";
import { createAccounts } from "./demoAccounts";
import { demoPlaces } from "./demoPlaces";
import { demoTills } from "./till/setup/demoTills";
import { demoContent } from "./venue/content/demoContent";
import { demoReviews } from "./venue/demoReviews";
import { demoFeatures } from "./venue/features";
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
    telegram: new Map(),
    content: demoContent(),
    analytics: { started: almatyDay(clock()), access: new Map() },
    reviews: demoReviews(clock()),
    tills: demoTills(clock()),
    bookings: demoBookings(places, clock()),
  };
}
