/*
 * Reads and changes a place's reporting settings: the monthly revenue goal and the pinned figures,
 * both kept in the record that hubOf returns. settingsOf computes the goal's progress afresh from
 * the till's checks at each call. saveSettings validates the body, writes it into that record and
 * answers through settingsOf, so the reply already shows the change.
 */
import type { Day } from "../../../client/core/api/common";
import type { ReportGoal, ReportSettings } from "../../../client/core/api/reports/reportsHub";
import { addDays } from "../../../client/core/time/almaty";
import { capabilitiesOf } from "../../account/capabilities";
import type { PlaceCall } from "../../area";
import { firstOfMonth, lengthOf } from "../../days";
import { Refusal } from "../../Refusal";
import { listOf, nullable, oneOf, optional, record, whole } from "../../read";
import { shareOf } from "../../sums";
import { checksOf, tillToday } from "../../till/history/historyOf";
import { salesOf } from "../../till/history/salesOf";
import type { World } from "../../world";
import { tillAccess } from "../access";
import { hubOf } from "./hubOf";

const PIN_CHOICES = ["checks", "average", "guests", "per_guest", "refunds", "discounts"] as const;
const PINS_MAX = 3;

/**
 * The first of a month plus 31 days falls in the next month whatever the length: 1 February 2025
 * leads to 4 March, back to 1 March, and one day less is 28 February.
 */
export const lastOfMonth = (day: Day): Day => addDays(firstOfMonth(addDays(firstOfMonth(day), 31)), -1);

function goalOf(world: World, placeId: string): ReportGoal {
  const revenue = (from: Day, to: Day) => salesOf(checksOf(world, placeId, { from, to })).net_minor;
  const { goal_minor } = hubOf(world, placeId);
  const today = tillToday(world, placeId);
  const month = firstOfMonth(today);
  const before = revenue(firstOfMonth(addDays(month, -1)), addDays(month, -1));
  const sold_minor = revenue(month, today);
  const soldToday = revenue(today, today);
  const days_left = lengthOf({ from: today, to: lastOfMonth(today) });
  // Today's sales are added back, so the daily share holds still while today's checks come in.
  // With a goal of 1,000,000, 400,000 sold, 50,000 of it today, and 7 days left counting today,
  // 650,000 / 7 rounds up to 92,900, and today still needs 42,900. Without a goal it stays null.
  const perDay = goal_minor && Math.ceil(Math.max(0, goal_minor - sold_minor + soldToday) / days_left / 100) * 100;
  return {
    access: tillAccess(world, placeId),
    goal_minor,
    today,
    month,
    last_month_minor: before || null,
    suggested_minor: before > 0 ? [before, shareOf(before, 11_000)] : null,
    percent: goal_minor && Math.floor((sold_minor / goal_minor) * 100),
    sold_minor,
    reached: goal_minor !== null && sold_minor >= goal_minor,
    need_today_minor: perDay && Math.max(0, perDay - soldToday),
    per_day_minor: perDay,
    days_left,
  };
}

export const settingsOf = ({ world, place, account }: PlaceCall): ReportSettings => ({
  goal: goalOf(world, place.id),
  pins: hubOf(world, place.id).pins,
  pin_choices: [...PIN_CHOICES],
  can_edit: capabilitiesOf(account).includes("till"),
});

const readChange = record({
  goal_minor: optional(nullable(whole(1))),
  pins: optional(listOf(oneOf(...PIN_CHOICES), PINS_MAX)),
});

export function saveSettings(call: PlaceCall): ReportSettings {
  const change = readChange(call.body ?? {});
  if (change.pins && (change.pins.length === 0 || new Set(change.pins).size < change.pins.length)) {
    throw new Refusal(422, "VALIDATION_ERROR", `Pin 1 to ${PINS_MAX} different figures.`);
  }
  // Runs after the checks, so a refused change leaves the record untouched. Object.assign copies
  // null and undefined alike: null clears the goal, and a field that was not sent must be absent
  // from the change.
  Object.assign(hubOf(call.world, call.place.id), change);
  return settingsOf(call);
}
