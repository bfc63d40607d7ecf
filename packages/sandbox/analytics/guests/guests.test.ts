/*
 * Checks guestWay against a world whose clock stands at 15:00 on 18 March 2026, once for its sums
 * and once for the reasons it gives for not comparing.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createWorld } from "../../createWorld";
import { placeId } from "../../demoPlaces";
import { guestWay } from "./guestWay";

const world = createWorld(() => Date.parse("2026-03-18T15:00:00+05:00"));
const totals = (place: number, from: string, to: string) =>
  guestWay(world, placeId(place), { from: `2026-${from}`, to: `2026-${to}`, month: false }).totals;

test("two weeks add up to their fortnight, and the second is compared with the first", () => {
  const [first, second] = [totals(1, "03-01", "03-07"), totals(1, "03-08", "03-14")];
  totals(1, "03-01", "03-14").forEach(({ value }, index) => {
    const [before, now] = [first[index]?.value ?? 0, second[index]?.value ?? 0];
    assert.ok(before > 0);
    assert.equal(value, before + now);
    // A comparison without a percent counts as 0 here, so it passes only if the weeks differ by
    // less than half a percent.
    assert.equal(second[index]?.comparison.percent ?? 0, Math.round((Math.abs(now - before) / before) * 100));
  });
});

test("nothing is compared with days that were not counted in full", () => {
  const reason = (place: number, from: string, to: string) => totals(place, from, to)[0]?.comparison.reason;
  assert.equal(reason(1, "03-18", "03-18"), "today");
  // The 30 days before begin on 17 January, inside the venue's first 20 days from 2 January.
  assert.equal(reason(2, "02-16", "03-17"), "partial_count");
  // The venue joined on 6 March, but the week before begins on the 4th.
  assert.equal(reason(3, "03-11", "03-17"), "not_counted");
  assert.equal(reason(3, "02-01", "02-07"), "no_data");
});
