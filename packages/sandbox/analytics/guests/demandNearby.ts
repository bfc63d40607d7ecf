/*
 * Makes up the demand around a venue for the last 30 days from fixed shares of occasions, price
 * bands and cuisines, and marks in each list what the venue has itself. The dice are seeded by the
 * venue alone, so the circle and the number of choices don't change with the day.
 */
import type { DemandNearby } from "../../../client/core/api/reports/analytics";
import { almatyDay } from "../../almaty";
import { dice } from "../../till/history/dice";
import { cardOf } from "../../venue/content/cards";
import type { Place, World } from "../../world";
import { lastDays } from "../period";

const OCCASIONS = { friends: 31, family: 24, date: 19, business: 12, breakfast: 7 };
const BANDS = { 1: 29, 2: 44, 3: 20, 4: 7 };
const CUISINES = { kazakh: 23, italian: 18, georgian: 16, european: 13, uyghur: 9 };
const MARKED = ["friends", "family", "business"];
const BAND_ENDS = [8000, 15_000, 25_000, Number.POSITIVE_INFINITY];

export function demandNearby(world: World, place: Place): DemandNearby {
  const { from, to } = lastDays(30, almatyDay(world.clock()));
  const roll = dice(`demand ${place.id}`);
  const shares = (usual: Record<string, number>, has: (key: string) => boolean) =>
    Object.entries(usual).map(([key, percent]) => ({ key, percent, venue_has: has(key) }));
  // The ends are exclusive: a check_min of 8000 fails the first and passes 15_000 at index 1,
  // which is band 2. Without a check_min the venue falls into band 1, and the infinite last end
  // catches any sum above 25_000.
  const band = BAND_ENDS.findIndex((end) => (place.check_min ?? 0) < end) + 1;
  const cuisines: string[] = cardOf(world, place).cuisines;
  const occasions = shares(OCCASIONS, (key) => MARKED.includes(key));
  // The first unmarked occasion in the order of OCCASIONS, which here is date with 19 percent.
  const missing = occasions.find(({ venue_has }) => !venue_has);
  return {
    circle: roll.chance(0.7) ? "2km" : "5km",
    enough: true,
    choices: roll.between(400, 1900),
    first_day: from,
    last_day: to,
    occasions,
    bands: shares(BANDS, (key) => key === String(band)),
    cuisines: shares(CUISINES, (key) => cuisines.includes(key)),
    missing_occasion: missing ? { key: missing.key, percent: missing.percent } : null,
  };
}
