/*
 * Computes what each employee of a place earned over a range of days. Periods and checks are split
 * by employee and day, each day is priced under the terms valid on it, and the unrounded days are
 * summed before rounding. Adjustments and cashless tips are added at the end. Nothing is stored
 * here, so the sheet follows later changes to terms, periods or checks.
 */
import type { Day } from "../../../client/core/api/common";
import type { TillPaySheet, TillPayTerms } from "../../../client/core/api/ownTill/tillStaff";
import { type Days, eachDay, holds } from "../../days";
import { groupBy, sum } from "../../sums";
import type { World } from "../../world";
import { standing } from "../changeRecord";
import { checksOf } from "../history/historyOf";
import type { Order } from "../history/records";
import { salesOf, tipsOf } from "../history/salesOf";
import { labourOf, minutesOf, type Period, periodsOf } from "./labourOf";
import { staffOf } from "./staffOf";

/**
 * Day 0 of the following month is the last day of this one. The month number of "2026-03-22" is 3,
 * which Date.UTC reads as April, so the result is 31.
 */
const daysInMonth = (day: Day) => new Date(Date.UTC(Number(day.slice(0, 4)), Number(day.slice(5, 7)), 0)).getUTCDate();

/** What one day brings under the terms valid on it, not rounded. */
function dayPay(day: Day, allTerms: TillPayTerms[], worked: Period[], own: Order[], all: Order[]) {
  // Relies on setTerms keeping the list sorted by day. Before the first valid_from there are no
  // terms, and the pay is 0.
  const terms = allTerms.findLast(({ valid_from }) => valid_from <= day);
  const minutes = sum(worked, minutesOf);
  // Several periods on one day make one shift.
  const shifts = worked.length > 0 ? 1 : 0;
  // The month rate is spread over calendar days, worked or not: 31_000_000 in March gives
  // 1_000_000 a day.
  const units = { none: 0, hour: minutes / 60, shift: shifts, month: 1 / daysInMonth(day) };
  const sales = salesOf(own).net_minor;
  // The place's whole revenue counts only on days the employee worked.
  const revenue = shifts * salesOf(all).net_minor;
  const share = (kind: TillPayTerms["percent"]) => (terms?.percent === kind ? terms.percent_bp / 10_000 : 0);
  return {
    minutes,
    shifts,
    base: terms ? terms.base_minor * units[terms.base] : 0,
    sales,
    salesPay: sales * share("sales"),
    revenue,
    revenuePay: revenue * share("revenue"),
  };
}

export function paySheet(world: World, placeId: string, days: Days): TillPaySheet {
  const labour = labourOf(world, placeId);
  const checks = checksOf(world, placeId, days);
  const checksByDay = groupBy(checks, ({ day }) => day);
  const allPeriods = periodsOf(world, placeId, days);

  const staff = staffOf(world, placeId).members.map(({ id, name, role, active }) => {
    const terms = labour.terms.get(id) ?? [];
    const periods = allPeriods.filter(({ staff_id }) => staff_id === id);
    const own = checks.filter(({ waiter_id }) => waiter_id === id);
    const byDay = eachDay(days).map((day) => {
      // A period still open brings neither minutes nor a shift; it is only counted in
      // open_periods.
      const worked = periods.filter((period) => period.day === day && period.end !== null);
      const sold = own.filter((check) => check.day === day);
      return dayPay(day, terms, worked, sold, checksByDay.get(day) ?? []);
    });
    const total = (figure: keyof (typeof byDay)[number]) => sum(byDay, (day) => day[figure]);
    // Each part is rounded to whole tenge after summing, so daily fractions don't pile up:
    // 12_345.6 becomes 12_300.
    const inTenge = (figure: "base" | "salesPay" | "revenuePay") => Math.round(total(figure) / 100) * 100;

    const adjustments = standing(labour.adjustments)
      .filter(({ staff_id, day }) => staff_id === id && holds(days, day))
      .map(({ id, kind, amount_minor, day, reason, ground }) => ({ id, kind, amount_minor, day, reason, ground }))
      .sort((a, b) => a.day.localeCompare(b.day));
    const adjusted = (kind: string) => sum(adjustments, (each) => (each.kind === kind ? each.amount_minor : 0));
    // Adds the already rounded parts, so the figures shown add up exactly to this sum.
    const accrued_minor = inTenge("base") + inTenge("salesPay") + inTenge("revenuePay") + adjusted("bonus");
    // Cash tips are reported but not added to total_minor; only cashless ones are. Deductions
    // larger than the rest make the total negative.
    const tips = tipsOf(own);
    return {
      id,
      name,
      role,
      active,
      terms,
      minutes: total("minutes"),
      days: total("shifts"),
      open_periods: periods.filter(({ end }) => end === null).length,
      base_minor: inTenge("base"),
      sales_minor: total("sales"),
      sales_pay_minor: inTenge("salesPay"),
      revenue_minor: total("revenue"),
      revenue_pay_minor: inTenge("revenuePay"),
      tips_cashless_minor: tips.cashless_minor,
      tips_cash_minor: tips.cash_minor,
      adjustments,
      deduction_minor: adjusted("deduction"),
      accrued_minor,
      total_minor: accrued_minor + tips.cashless_minor - adjusted("deduction"),
    };
  });
  return { total_minor: sum(staff, ({ total_minor }) => total_minor), staff };
}
