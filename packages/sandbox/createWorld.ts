/*
 * Builds the sandbox's whole in-memory state in one call: seeded demo data beside empty maps and
 * lists. The places come first because the bookings and the content are made from them, and the
 * bookings in turn feed the POS state. The seeds that depend on time are placed around the moment
 * of the call.
 */
import { almatyDay } from "./almaty";
import { emptyControl } from "./analytics/control/record";
import { demoBookings } from "./bookings/demoBookings";
import { demoConsole } from "./console/demoConsole";
import { createAccounts } from "./demoAccounts";
import { demoPlaces } from "./demoPlaces";
import { demoPos } from "./pos/demoPos";
import { emptyBooks } from "./till/books";
import { demoTills } from "./till/setup/demoTills";
import { demoCampaigns } from "./venue/campaigns/demoCampaigns";
import { demoClaims } from "./venue/claims/demoClaims";
import { demoContent } from "./venue/content/demoContent";
import { demoFeatures } from "./venue/features";
import { demoReviews } from "./venue/reviews/demoReviews";
import type { World } from "./world";

/**
 * The clock is stored as a function and not as a moment, so a test can move time after the world
 * exists.
 */
export function createWorld(clock: () => number = Date.now): World {
  const places = demoPlaces();
  // Held in a constant because demoPos reads these venue records and passes them on to keepTable;
  // the world must hold the same object.
  const bookings = demoBookings(places, clock());
  return {
    clock,
    features: demoFeatures(),
    accounts: createAccounts(),
    sessions: [],
    challenges: new Map(),
    places,
    answers: new Map(),
    accepted: new Map(),
    files: new Map(),
    telegram: new Map(),
    content: demoContent(places, clock()),
    analytics: { started: almatyDay(clock()), access: new Map() },
    control: emptyControl(),
    hub: new Map(),
    reviews: demoReviews(clock()),
    campaigns: demoCampaigns(clock()),
    claims: demoClaims(clock()),
    console: demoConsole(clock()),
    tills: demoTills(clock()),
    tillBooks: emptyBooks(clock()),
    bookings,
    pos: demoPos(bookings, clock()),
  };
}
