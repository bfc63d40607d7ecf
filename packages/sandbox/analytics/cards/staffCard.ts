/*
 * Builds the card of one staff member for the asked period. The headline figures come from the
 * waiters' report, so the two agree, while the chart, the dishes and the shifts are counted from
 * the member's own checks. Those checks are picked once and then grouped by shift.
 */
import type { StaffCard } from "../../../client/core/api/reports/itemCards";
import type { PlaceCall } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { groupBy } from "../../sums";
import { shiftsOf } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { dishesOf, salesOf } from "../../till/history/salesOf";
import { memberOf } from "../../till/staff/staffOf";
import { waitersReport } from "../sales/checkReports";
import type { Body } from "../sales/figures";
import type { SalesPeriod } from "../sales/salesPeriod";
import { seriesOf } from "../sales/series";

const BEST = 5;

/**
 * Takes any set of checks, so a part of the chart and a shift are counted alike.
 */
const figuresOf = (checks: Order[]) => ({ revenue_minor: salesOf(checks).total_minor, checks: checks.length });

export function staffCard(call: PlaceCall, asked: SalesPeriod, staffId: string): Body<StaffCard> {
  const { world, place } = call;
  const member = memberOf(world, place.id, staffId);
  if (!member) throw new Refusal(404, "NOT_FOUND", "No such staff member.");
  const own = asked.checks.filter(({ waiter_id }) => waiter_id === staffId);
  const byShift = groupBy(own, ({ shift_id }) => shift_id);
  // The report's row is spread first, so the fields below win over it; somebody without a row adds
  // nothing. Dishes are ranked by portions, not revenue. Shifts without a check of this member are
  // left out, and an open one has a null `closed_at`.
  return {
    ...waitersReport(call, asked).waiters?.find(({ staff_id }) => staff_id === staffId),
    name: member.name,
    chart: seriesOf(call, asked.period, own, (part) => (part ? figuresOf(part) : { revenue_minor: null })),
    dishes: dishesOf(own)
      .map(({ item_id, name, total_minor, quantity }) => ({ item_id, name, revenue_minor: total_minor, quantity }))
      .sort((a, b) => b.quantity - a.quantity)
      .slice(0, BEST),
    shifts: shiftsOf(world, place.id, asked.span)
      .filter(({ id }) => byShift.has(id))
      .reverse()
      .map(({ id, number, opened_at, closed_at }) => ({
        shift_id: id,
        number,
        opened_at: instant(opened_at),
        closed_at: closed_at === null ? null : instant(closed_at),
        ...figuresOf(byShift.get(id) ?? []),
      })),
  };
}
