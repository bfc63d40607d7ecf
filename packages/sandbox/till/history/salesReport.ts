/*
 * Puts together the sales report of a span from the days that `daysOf` returns. Orders are first
 * parted by status: paid checks feed nearly all the figures, unpaid and external orders have their
 * own totals, and voided ones appear nowhere. The sums come from the shared functions of
 * `salesOf`, and what is done here is mostly naming staff, choosing fields and leaving out empty
 * parts. `shiftRow` and `shiftHead` give the short form of a shift.
 */
import type { TillReportShift, TillSalesReport } from "../../../client/core/api/ownTill/tillReports";
import { MINUTE } from "../../almaty";
import { instant } from "../../instant";
import { basisPoints, groupBy, sum } from "../../sums";
import type { World } from "../../world";
import { staffName } from "../staff/staffOf";
import { stockOf } from "../stock/stockOf";
import { daysOf, type Span } from "./historyOf";
import type { Order, Shift, TillDay } from "./records";
import { costOf, dishesOf, methodsOf, optionsOf, promotionsOf, refundsOf, salesOf, tipsOf, waitersOf } from "./salesOf";

const totalOf = (orders: Order[]) => ({ count: orders.length, total_minor: sum(orders, (order) => order.total_minor) });
const ended = (orders: Order[], how: Order["status"]) => orders.filter(({ status }) => status === how);
/**
 * Fixes the sequence of the reasons in the report; those without an order are dropped later.
 */
const UNPAID_REASONS = ["guest_left", "on_the_house", "waiter_error"] as const;

export const shiftHead = ({ id, number, opened_at, closed_at }: Shift): TillReportShift => ({
  id,
  number,
  opened_at: instant(opened_at),
  closed_at: closed_at === null ? null : instant(closed_at),
});

export function salesReport(world: World, placeId: string, span: Span): TillSalesReport {
  const days = daysOf(world, placeId, span);
  const orders = days.flatMap((day) => day.orders);
  // Everything computed from `checks` relies on this filter, because the shared sums don't look at
  // the status.
  const checks = ended(orders, "paid");
  const unpaid = ended(orders, "unpaid");
  const sales = salesOf(checks);
  const named = (id: string | null) => staffName(world, placeId, id);
  const waiters = waitersOf(checks);
  const dishes = dishesOf(checks);
  const tavo = totalOf(checks.filter((check) => check.tavo)).total_minor;
  const cost = costOf(checks);
  // Revenue after refunds less the cost of the dishes sold. Dishes without a recipe add no cost,
  // so `uncosted_minor` goes along with the margin.
  const margin_minor = sales.net_minor - cost.cost_minor;
  // Without any recipes a margin would equal the revenue, so the report then gives null for the
  // cost.
  const keepsStock = stockOf(world, placeId).recipes.size > 0;
  const tipped = checks.flatMap(({ tip }) => tip ?? []);
  // The register takes a moment for each receipt.
  const issued = checks.filter(({ closed_at }) => closed_at <= world.clock() - MINUTE);

  // Checks closed less than a minute ago count as pending receipts: with 50 checks and 48 issued,
  // 2 are pending. `risky` takes checks with more than one precheck and shows the last printed
  // total beside the final one. Cash tips have no method name, so they are left out of the tips by
  // method and appear in `cash_minor`.
  return {
    sales,
    external: totalOf(ended(orders, "external")),
    unpaid: {
      ...totalOf(unpaid),
      reasons: UNPAID_REASONS.map((reason) => ({
        reason,
        count: unpaid.filter((order) => order.reason === reason).length,
      })).filter(({ count }) => count > 0),
    },
    refunds: refundsOf(checks),
    tavo: { total_minor: tavo, share_bp: basisPoints(tavo, sales.total_minor) },
    cost: keepsStock ? { ...cost, margin_minor, margin_bp: basisPoints(margin_minor, sales.net_minor) } : null,
    methods: methodsOf(checks),
    waiters: waiters.map(({ staff_id, count, guests, total_minor, average_minor }) => ({
      staff: named(staff_id),
      checks: count,
      guests,
      total_minor,
      average_minor,
    })),
    tips:
      tipped.length === 0
        ? null
        : {
            ...tipsOf(checks),
            methods: [...groupBy(tipped, ({ method }) => method?.name)].flatMap(([name, tips]) =>
              name === undefined ? [] : { name, amount_minor: sum(tips, (tip) => tip.amount_minor) },
            ),
            staff: waiters.flatMap(({ staff_id, tips }) =>
              tips.cashless_minor + tips.cash_minor > 0 ? { staff: named(staff_id), ...tips } : [],
            ),
          },
    dishes: dishes.flatMap(({ name, quantity, total_minor, refunded, combo }) =>
      combo ? [] : { name, quantity, total_minor, refunded },
    ),
    options: optionsOf(checks),
    combos: dishes.flatMap(({ name, quantity, total_minor, combo }) => (combo ? { name, quantity, total_minor } : [])),
    promotions: promotionsOf(checks),
    tables: tableRows(checks),
    shifts: days.map(shiftRow).reverse(),
    receipts: { sales: totalOf(issued), refunds: refundsOf(checks), pending: checks.length - issued.length, failed: 0 },
    risky: checks
      .filter(({ prechecks }) => prechecks.length > 1)
      .reverse()
      .map((check) => ({
        check_id: check.id,
        table: check.table && { name: check.table.name },
        check: check.number,
        prechecks: check.prechecks.length,
        precheck_total_minor: check.prechecks.at(-1)?.total_minor ?? null,
        total_minor: check.total_minor,
        waiter: named(check.waiter_id),
        closed_at: instant(check.closed_at),
      })),
  };
}

function tableRows(checks: Order[]): TillSalesReport["tables"] {
  // One row for each table, then one for each aggregator, then one for each remaining kind: own
  // deliveries share a row, and so does plain takeaway.
  return [...groupBy(checks, ({ table, aggregator, kind }) => table?.id ?? aggregator ?? kind).values()]
    .map((own) => {
      // Orders in a group agree on these three fields, so the first can speak for them.
      const { table, kind, aggregator } = own[0];
      const { count, guests, total_minor } = salesOf(own);
      return {
        table: table && { name: table.name },
        delivery: kind === "delivery",
        aggregator,
        checks: count,
        guests,
        total_minor,
      };
    })
    .sort((a, b) => b.total_minor - a.total_minor);
}

export function shiftRow({ shift, orders }: TillDay): TillSalesReport["shifts"][number] {
  // Both are null while the shift is open, and so is the difference. Expected 5,000,000 and
  // counted 4,850,000 give -150,000: negative means money is short.
  const { cash_expected_minor: expected, cash_counted_minor: counted } = shift;
  return {
    ...shiftHead(shift),
    sales_minor: totalOf(ended(orders, "paid")).total_minor,
    cash_expected_minor: expected,
    cash_counted_minor: counted,
    cash_difference_minor: expected === null || counted === null ? null : counted - expected,
  };
}
