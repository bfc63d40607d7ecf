/*
 * Plans shifts by the week: shows them, adds, moves and deletes them, and copies one week onto
 * another. Times arrive as a day with two clock readings and are kept as milliseconds. Before a
 * plan is stored or moved, fits checks it against the employee's other plans. Adding is all or
 * nothing, while copying takes the plans that fit and counts the rest.
 */
import { randomUUID } from "node:crypto";
import type { Day } from "../../../client/core/api/common";
import type { TillShiftWeek, TillWeekCopy } from "../../../client/core/api/ownTill/tillStaff";
import { addDays, readClock } from "../../../client/core/time/almaty";
import { DAY, momentOf } from "../../almaty";
import type { PlaceCall, Route } from "../../area";
import { weekOf } from "../../days";
import { instant } from "../../instant";
import { listOf, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { createOnce } from "../../repeats";
import { sum } from "../../sums";
import { aDay, askedDays } from "../askedDays";
import { changeRecord } from "../changeRecord";
import { inTill, TILL_CONFLICT } from "../inTill";
import { around, impossible, labourOf, minutesOf, type Plan, plansOf } from "./labourOf";
import { staffOf } from "./staffOf";

const clocks = { start: text(5), end: text(5) };
const readNew = record({ id: text(), staff_id: text(), days: listOf(aDay, 7), ...clocks });
const readChange = record({ expected_version: whole(), day: aDay, ...clocks });

/**
 * Members without plans still get a row, with 0 minutes. A night shift belongs to the day it
 * starts on, so its minutes count in that day's week.
 */
function shiftWeek({ world, place }: PlaceCall, day: Day): TillShiftWeek {
  const week = weekOf(day);
  const all = plansOf(world, place.id, week);
  const staff = staffOf(world, place.id).members.map(({ id, name, role, active }) => {
    const plans = all
      .filter(({ staff_id }) => staff_id === id)
      .map((plan) => ({
        id: plan.id,
        version: plan.version,
        day: plan.day,
        starts_at: instant(plan.start),
        ends_at: instant(plan.end),
        minutes: minutesOf(plan),
      }));
    return { id, name, role, active, minutes: sum(plans, ({ minutes }) => minutes), plans };
  });
  return { first_day: week.from, staff };
}

/** An end that is not after the start lies on the next day. */
function hours(day: Day, start: string, end: string) {
  if (!readClock(start, "strict") || !readClock(end, "strict")) throw invalid("start", "Times are HH:MM.");
  // Comparing as text works because both times are HH:MM. From 22:00 to 06:00 the end moves a day
  // on, giving 480 minutes; equal times make a full 24 hours.
  return { day, start: momentOf(day, start), end: momentOf(day, end) + (end <= start ? DAY : 0) };
}

/**
 * Two shifts may touch, since one that ends at 06:00 doesn't cross one that starts at 06:00. The
 * plan's own id is left out, so that a moved shift is not blocked by its old hours. Neighbouring
 * days are searched too, because a night shift begun on the 22nd can reach into the morning of the
 * 23rd.
 */
function fits({ world, place }: PlaceCall, plan: Plan): boolean {
  const crosses = (other: Plan) =>
    other.staff_id === plan.staff_id && other.id !== plan.id && other.start < plan.end && plan.start < other.end;
  const { active } = found(staffOf(world, place.id).members, plan.staff_id);
  return active && !plansOf(world, place.id, around(plan.day)).some(crosses);
}

function mustFit(call: PlaceCall, plans: Plan[]) {
  if (!plans.every((plan) => fits(call, plan))) throw impossible("Another shift is there, or the employee is off.");
}

function addPlans(call: PlaceCall) {
  const { world, place } = call;
  const body = readNew(call.body);
  const { id, staff_id, days, start, end } = body;
  // The first day is needed below to choose the week shown in the answer.
  if (!days[0]) throw invalid("days", "At least one day.");
  const create = () => {
    // A day given twice makes one plan. Each plan gets an id of its own, since the request's id
    // stands for all of them together.
    const plans = [...new Set(days)].map((day) => ({
      id: randomUUID(),
      version: 1,
      staff_id,
      ...hours(day, start, end),
    }));
    // Nothing is stored unless all the plans fit. They need no check against each other: on
    // different days with the same hours, none longer than a day, they can at most touch.
    mustFit(call, plans);
    labourOf(world, place.id).plans.push(...plans);
  };
  // The whole body is compared, so the same id with another end time is a conflict and not a
  // repeat.
  createOnce(world, id, body, create, TILL_CONFLICT);
  return shiftWeek(call, days[0]);
}

/**
 * Searches the stored list itself, where deleted plans remain, so that deleting a plan twice is
 * not answered with "not found".
 */
const askedPlan = ({ world, place, param }: PlaceCall) => found(labourOf(world, place.id).plans, param("planId"));

function changePlan(call: PlaceCall) {
  const plan = askedPlan(call);
  const { expected_version, day, start, end } = readChange(call.body);
  const change = hours(day, start, end);
  // The merged copy keeps the plan's id, by which fits tells it from the others.
  changeRecord(call.world, plan, expected_version, change, () => mustFit(call, [{ ...plan, ...change }]));
  return shiftWeek(call, day);
}

function deletePlan(call: PlaceCall) {
  const plan = askedPlan(call);
  changeRecord(call.world, plan, record({ expected_version: whole() })(call.body).expected_version, { removed: true });
  return shiftWeek(call, plan.day);
}

function copyWeek(call: PlaceCall): TillWeekCopy {
  const { world, place, body } = call;
  const { from_day, to_day } = record({ from_day: aDay, to_day: aDay })(body);
  if ([from_day, to_day].some((day) => weekOf(day).from !== day)) throw invalid("from_day", "Two Mondays.");
  // Both days parse as midnight UTC, so the distance is a whole number of days: from the 16th to
  // the 23rd it is 7 * DAY. It is negative when copying to an earlier week.
  const later = Date.parse(to_day) - Date.parse(from_day);
  const copies = plansOf(world, place.id, weekOf(from_day)).map(({ staff_id, day, start, end }) => ({
    id: randomUUID(),
    version: 1,
    staff_id,
    day: addDays(day, later / DAY),
    start: start + later,
    end: end + later,
  }));
  // All copies are checked before any is stored. A second copy to the same week finds the first
  // one there and skips everything, as does copying a week onto itself.
  const fitting = copies.filter((plan) => fits(call, plan));
  labourOf(world, place.id).plans.push(...fitting);
  return { schedule: shiftWeek(call, to_day), copied: fitting.length, skipped: copies.length - fitting.length };
}

const needs = { flag: "staff" } as const;

export const scheduleRoutes: Route[] = [
  inTill("GET", "/schedule", (call) => shiftWeek(call, askedDays(call.query).from), needs),
  inTill("POST", "/schedule", addPlans, needs),
  inTill("POST", "/schedule/copy", copyWeek, needs),
  inTill("PUT", "/schedule/:planId", changePlan, needs),
  inTill("POST", "/schedule/:planId/delete", deletePlan, needs),
];
