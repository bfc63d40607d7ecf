/*
 * Shows the hours worked in a week and lets them be added, corrected or deleted with a reason. A
 * period belongs to the Almaty day it starts on, even when it ends on the next. New and changed
 * periods must pass mustBePossible, which the clock acts share, before they are stored and written
 * to the journal. The answer is then the week read afresh.
 */
import type { Day } from "../../../client/core/api/common";
import type { TillJournalAction } from "../../../client/core/api/ownTill/tillJournal";
import type { TillWorkWeek } from "../../../client/core/api/ownTill/tillStaff";
import { almatyDay, DAY } from "../../almaty";
import type { PlaceCall, Route } from "../../area";
import { weekOf } from "../../days";
import { instant } from "../../instant";
import { nullable, type Reader, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { createOnce } from "../../repeats";
import { sum } from "../../sums";
import type { World } from "../../world";
import { askedDays } from "../askedDays";
import { changeRecord } from "../changeRecord";
import { addToJournal } from "../history/journalOf";
import { inTill, TILL_CONFLICT } from "../inTill";
import { around, impossible, labourOf, minutesOf, type Period, periodsOf, plansOf, STALE_MS } from "./labourOf";
import { staffOf } from "./staffOf";

/**
 * Turns text such as "2026-03-16T22:00:00+05:00" into milliseconds. The error names the field
 * being read, or "at" when there is no location.
 */
export const aMoment: Reader<number> = (value, location = []) => {
  const moment = Date.parse(text()(value, location));
  if (Number.isNaN(moment)) throw invalid(location.at(-1) ?? "at", "No instant.");
  return moment;
};
const reason = text(200, 1);
const readNew = record({ id: text(), staff_id: text(), started_at: aMoment, ended_at: aMoment, reason });
/**
 * Unlike a new period, a changed one may have no end and so count as still open.
 */
const readChange = record({ expected_version: whole(), started_at: aMoment, ended_at: nullable(aMoment), reason });
const readDelete = record({ expected_version: whole(), reason });

function workWeek({ world, place }: PlaceCall, day: Day): TillWorkWeek {
  const week = weekOf(day);
  const [periods, plans] = [periodsOf(world, place.id, week), plansOf(world, place.id, week)];
  const staff = staffOf(world, place.id).members.map(({ id, name, role }) => {
    const own = periods.filter(({ staff_id }) => staff_id === id);
    return {
      id,
      name,
      role,
      days: new Set(own.map((period) => period.day)).size,
      minutes: sum(own, minutesOf),
      planned_minutes: sum(plans, (plan) => (plan.staff_id === id ? minutesOf(plan) : 0)),
      periods: own.map((period) => ({
        id: period.id,
        version: period.version,
        started_at: instant(period.start),
        ended_at: period.end === null ? null : instant(period.end),
        minutes: minutesOf(period),
        stale: period.end === null && world.clock() - period.start > STALE_MS,
        reason: period.reason,
      })),
    };
  });
  return { first_day: week.from, staff };
}

/**
 * Throws unless the period lies in the past, lasts a day at most and crosses no other of the same
 * employee. It changes nothing, so callers must run it before they write.
 */
export function mustBePossible(world: World, placeId: string, period: Period) {
  const now = world.clock();
  // An open period is taken to last until now, but no longer than STALE_MS, so a forgotten
  // clock-out doesn't block all later days.
  const endOf = ({ start, end }: Period) => end ?? Math.min(now, start + STALE_MS);
  const [start, end] = [period.start, endOf(period)];
  // Exactly 24 hours still pass. For an open period that starts in the future, end becomes now and
  // falls before start, which is refused here.
  if (start > end || end > now || end - start > DAY) throw impossible("In the future, or longer than a day.");
  // Periods that only touch don't cross. The period's own id is skipped, because a corrected one
  // is already stored with its old times.
  const crosses = (other: Period) =>
    other.staff_id === period.staff_id && other.id !== period.id && other.start < end && start < endOf(other);
  // Looks beyond the day itself, since a night period is filed under the day before.
  if (periodsOf(world, placeId, around(period.day)).some(crosses)) throw impossible("It crosses another period.");
}

function tell({ world, place }: PlaceCall, action: TillJournalAction, staffId: string, reason: string) {
  addToJournal(world, place.id, { action, name: found(staffOf(world, place.id).members, staffId).name, reason });
}

function addPeriod(call: PlaceCall) {
  const { world, place } = call;
  const body = readNew(call.body);
  const { id, staff_id, started_at: start, ended_at: end, reason } = body;
  // The day follows Almaty and not UTC: 02:00 on the 17th is still the 16th in UTC but is filed
  // under the 17th.
  const period = { id, version: 1, staff_id, day: almatyDay(start), start, end, reason };
  const create = () => {
    // Asked only when adding; the hours of someone switched off can still be corrected or deleted.
    if (!found(staffOf(world, place.id).members, staff_id).active) throw impossible("The employee is switched off.");
    mustBePossible(world, place.id, period);
    labourOf(world, place.id).periods.push(period);
    // Comes last, so a refused period leaves no journal entry.
    tell(call, "work_added", staff_id, reason);
  };
  createOnce(world, id, body, create, TILL_CONFLICT);
  return workWeek(call, period.day);
}

const askedPeriod = ({ world, place, param }: PlaceCall) => found(labourOf(world, place.id).periods, param("periodId"));

function changePeriod(call: PlaceCall) {
  const period = askedPeriod(call);
  const { expected_version, started_at: start, ended_at: end, reason } = readChange(call.body);
  // The day is worked out again, as a new start can move the period to another one. Times set by
  // hand stop following the shift's end, as after a clock-out.
  const change = { day: almatyDay(start), start, end, reason, ends_with_shift: false };
  changeRecord(call.world, period, expected_version, change, () => {
    // Checks the merged copy before anything is written; a refusal here also keeps the edit out of
    // the journal.
    mustBePossible(call.world, call.place.id, { ...period, ...change });
    tell(call, "work_edited", period.staff_id, reason);
  });
  return workWeek(call, period.day);
}

function deletePeriod(call: PlaceCall) {
  const period = askedPeriod(call);
  const { expected_version, reason } = readDelete(call.body);
  // The period is marked and not taken out of the list, and the reason for deleting replaces the
  // one it had.
  changeRecord(call.world, period, expected_version, { removed: true, reason }, () =>
    tell(call, "work_deleted", period.staff_id, reason),
  );
  return workWeek(call, period.day);
}

const needs = { flag: "staff" } as const;

export const workRoutes: Route[] = [
  inTill("GET", "/work", (call) => workWeek(call, askedDays(call.query).from), needs),
  inTill("POST", "/work", addPeriod, needs),
  inTill("PUT", "/work/:periodId", changePeriod, needs),
  inTill("POST", "/work/:periodId/delete", deletePeriod, needs),
];
