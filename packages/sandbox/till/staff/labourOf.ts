import type { Day } from "../../../client/core/api/common";
import type { NewTillPayAdjustment, TillPayTerms } from "../../../client/core/api/ownTill/tillStaff";
import { addDays } from "../../../client/core/time/almaty";
import { almatyDay, HOUR, MINUTE, momentOf } from "../../almaty";
import { type Days, eachDay, holds, weekOf } from "../../days";
import { Refusal } from "../../Refusal";
import type { World } from "../../world";
import { kept } from "../books";
import { type Stored, standing } from "../changeRecord";
import { dice } from "../history/dice";
import { firstDayOf, shiftsOf } from "../history/historyOf";
import { makeDay } from "../history/makeDay";
import type { Shift } from "../history/records";
import { demoPay } from "./demoPay";
import { memberOf } from "./staffOf";

// Moments are milliseconds since 1970. A plan and a period belong to the day on which they start.
type OnDay = Stored & { staff_id: string; day: Day; start: number };
export type Plan = OnDay & { end: number };
export type Period = OnDay & { end: number | null; reason: string | null; ends_with_shift?: boolean };
export type Adjustment = NewTillPayAdjustment & { removed?: boolean };

export type Labour = {
  plans: Plan[];
  periods: Period[];
  /** The days of the history whose plans, and whose periods, have been written into those lists. */
  planned: Set<Day>;
  clocked: Set<Day>;
  /** By employee, oldest first. */
  terms: Map<string, TillPayTerms[]>;
  adjustments: Adjustment[];
};

export const labourOf = (world: World, placeId: string): Labour =>
  kept(world.tillBooks.labour, placeId, () => ({
    plans: [],
    periods: [],
    planned: new Set(),
    clocked: new Set(),
    ...demoPay(placeId, world.tillBooks.began),
  }));

/** Whoever has been clocked in for longer has forgotten to clock out. */
export const STALE_MS = 18 * HOUR;

export const minutesOf = ({ start, end }: Plan | Period) => (end === null ? 0 : Math.floor((end - start) / MINUTE));

export const impossible = (detail: string) => new Refusal(409, "TILL_STATE_INVALID", detail);

/** Whatever crosses something of this day starts on one of these. */
export const around = (day: Day): Days => ({ from: addDays(day, -1), to: addDays(day, 1) });

const onDays = <T extends OnDay>(records: T[], days: Days) =>
  standing(records)
    .filter(({ day }) => holds(days, day))
    .sort((a, b) => a.start - b.start);

/** The crews of the history are planned up to the end of the week in which the world began. */
export function plansOf(world: World, placeId: string, days: Days): Plan[] {
  const { plans, planned } = labourOf(world, placeId);
  const from = firstDayOf(world, placeId);
  const { to } = weekOf(almatyDay(world.tillBooks.began));
  for (const day of eachDay(days)) {
    if (from === null || !holds({ from, to }, day) || planned.has(day)) continue;
    planned.add(day);
    const { shift } = makeDay(placeId, day, from);
    const hours = { day, start: momentOf(day, "09:30"), end: momentOf(day, "23:30") };
    for (const staff_id of shift.crew)
      plans.push({ id: recordId("91a40000", shift, staff_id), version: 1, staff_id, ...hours });
  }
  return onDays(plans, days);
}

/** The crew of each shift of the history clocks in before it opens and out when it closes. */
export function periodsOf(world: World, placeId: string, days: Days): Period[] {
  const { periods, clocked } = labourOf(world, placeId);
  for (const shift of shiftsOf(world, placeId, days)) {
    if (!clocked.has(shift.day)) periods.push(...shift.crew.map((staffId) => clockIn(world, placeId, shift, staffId)));
    clocked.add(shift.day);
    for (const period of periods) {
      if (period.day !== shift.day || !period.ends_with_shift || shift.closed_at === null) continue;
      Object.assign(period, { end: shift.closed_at - dice(period.id).between(0, 20) * MINUTE, ends_with_shift: false });
    }
  }
  return onDays(periods, days);
}

function clockIn(world: World, placeId: string, shift: Shift, staff_id: string): Period {
  const id = recordId("3024c000", shift, staff_id);
  const start = shift.opened_at - dice(`in ${id}`).between(0, 25) * MINUTE;
  const forgets =
    memberOf(world, placeId, staff_id)?.role === "cook" && shift.day === addDays(almatyDay(world.tillBooks.began), -2);
  return { id, version: 1, staff_id, day: shift.day, start, end: null, reason: null, ends_with_shift: !forgets };
}

const recordId = (group: string, shift: Shift, staffId: string) =>
  `${group.slice(0, 6)}${staffId.slice(-2)}${shift.id.slice(8)}`;
