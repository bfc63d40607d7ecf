/*
 * Turns the till's history into what Control shows: a seven-day feed, a year's list of findings
 * and a block for the day summary. All of them go through findingsOf, which joins the test's added
 * findings with those computed per day and attaches the current marks. The state is checked there
 * first, so nothing is found while Control is off or the staff terms are not accepted. Marked
 * findings stay in the year's list but drop out of the days and their sums.
 */
import type { Day } from "../../../client/core/api/common";
import type { AnalyticsHead, AnalyticsToday, ControlState } from "../../../client/core/api/reports/analytics";
import type { ControlDay, ControlFeed, ControlFinding } from "../../../client/core/api/reports/control";
import { addDays } from "../../../client/core/time/almaty";
import type { PlaceCall } from "../../area";
import { instant } from "../../instant";
import { sum } from "../../sums";
import { daysOf, firstDayOf, tillToday } from "../../till/history/historyOf";
import { staffOf } from "../../till/staff/staffOf";
import type { Place, World } from "../../world";
import { tabAccess } from "../access";
import { dayFindings } from "./dayFindings";
import { naming } from "./people";

export type DatedFinding = { day: Day; finding: ControlFinding };

/** The demo's findings begin two weeks back, whenever Control was switched on. */
export const firstCounted = (world: World): Day => addDays(world.analytics.started, -13);

/**
 * Missing staff terms outrank the switch: a place that was switched on reads as "staff_terms"
 * until they are accepted, and then as "on" again.
 */
export function controlState(world: World, place: Place): ControlState {
  if (!staffOf(world, place.id).terms.accepted) return "staff_terms";
  return world.control.switched_on.has(place.name) ? "on" : "off";
}

/** The findings of these business days, marked ones included; none while Control is not on. */
function findingsOf(world: World, place: Place, from: Day, to: Day): DatedFinding[] {
  if (controlState(world, place) !== "on") return [];
  const person = naming(world, place.id);
  // The start is moved up to the first counted day when an earlier one is asked for, as the year's
  // list does. Added findings keep the asked start, so they may lie further back than the computed
  // ones.
  const counted = daysOf(world, place.id, { from: from > firstCounted(world) ? from : firstCounted(world), to });
  return [
    ...world.control.added.filter(({ place_id, day }) => place_id === place.id && day >= from && day <= to),
    ...counted.flatMap((each) => dayFindings(each, person).map((finding) => ({ day: each.shift.day, finding }))),
  ].map(({ day, finding }) => ({ day, finding: { ...finding, checked: world.control.marks.get(finding.id) ?? null } }));
}

export function findingsOfYear(world: World, place: Place): DatedFinding[] {
  const today = tillToday(world, place.id);
  return findingsOf(world, place, addDays(today, -365), today);
}

function controlDay(world: World, place: Place, day: Day): ControlDay {
  // A day whose findings are all marked counts as having none and so reads as calm.
  const findings = findingsOf(world, place, day, day).flatMap(({ finding }) => (finding.checked ? [] : finding));
  const first = firstDayOf(world, place.id);
  // The order of the tests matters: a day before the history is "before" even if it also precedes
  // the first counted day.
  const quiet = first === null || day < first ? "before" : day < firstCounted(world) ? "off" : "calm";
  return {
    day,
    state: findings.length > 0 ? "found" : quiet,
    count: findings.length,
    amount_minor: sum(findings, (finding) => finding.amount_minor),
    live: day === tillToday(world, place.id),
    findings,
  };
}

export function controlFeed(world: World, place: Place, asked: Day | null): Omit<ControlFeed, keyof AnalyticsHead> {
  const state = controlState(world, place);
  const on = state === "on";
  const today = tillToday(world, place.id);
  // A day later than today falls back to today.
  const last = asked && asked < today ? asked : today;
  // Newest first: back runs from 0 to 6, so the first entry is the last day itself and the seventh
  // lies six days earlier.
  const days = on ? Array.from({ length: 7 }, (_, back) => controlDay(world, place, addDays(last, -back))) : [];
  const switched_on = world.control.switched_on.get(place.name) ?? null;
  return {
    switch: { state, can_switch_on: state === "off", can_switch_off: on, switched_on },
    today,
    day: last,
    oldest_day: on ? firstCounted(world) : null,
    as_of: instant(world.clock()),
    week: { count: sum(days, (day) => day.count), amount_minor: sum(days, (day) => day.amount_minor) },
    days,
    payments: true,
    marked: findingsOfYear(world, place).filter(({ finding }) => finding.checked).length,
  };
}

/** Control's block of the day summary: today's findings, or yesterday's while today has none. */
export function controlToday(call: PlaceCall): NonNullable<AnalyticsToday["control"]> {
  const { world, place } = call;
  const block = { access: tabAccess(call, "control"), state: controlState(world, place) };
  // Without access, or while Control is not on, the block carries no figures.
  if (!block.access.open || block.state !== "on") return block;
  const today = controlDay(world, place, tillToday(world, place.id));
  const before = controlDay(world, place, addDays(today.day, -1));
  // With 0 today and 2 the day before, the block shows the 2 and sets yesterday. With 0 on both
  // days it keeps today's zeros and leaves yesterday false.
  const yesterday = today.count === 0 && before.count > 0;
  const { count, amount_minor } = yesterday ? before : today;
  return { ...block, count, amount_minor, yesterday };
}
