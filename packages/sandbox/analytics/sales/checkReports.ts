/*
 * Shapes a period's till history into four reports: waiters, payments, receipts and shifts. Each
 * function gets a SalesPeriod and returns the body without its head. Money figures come mostly
 * from the period's checks, while cancels and unpaid or external totals need all orders of the
 * span, and shifts come from its days. Staff names pass through named, which gives an accountant
 * null, so a new field with a person's name must go through it as well.
 */
import type { TillAggregator } from "../../../client/core/api/ownTill/tillReports";
import type {
  PaymentsReport,
  ReceiptsReportPage,
  ShiftsReport,
  WaitersReport,
} from "../../../client/core/api/reports/salesAnalytics";
import type { PlaceCall } from "../../area";
import { instant } from "../../instant";
import { oneOf } from "../../read";
import { groupBy, sum } from "../../sums";
import { billedItems } from "../../till/history/billLines";
import { daysOf, ordersOf } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { methodsOf, promotionsOf, refundsOf, salesOf, waitersOf } from "../../till/history/salesOf";
import { shiftRow } from "../../till/history/salesReport";
import { pageBefore } from "../../till/pageBefore";
import { staffName } from "../../till/staff/staffOf";
import { isAccountant } from "../access";
import { type Body, percentOf } from "./figures";
import type { SalesPeriod } from "./salesPeriod";

const PAGE = 50;
const AGGREGATORS: Record<TillAggregator, string> = {
  wolt: "Wolt",
  glovo: "Glovo",
  yandex: "Яндекс Еда",
  other: "Другой",
};

/** No answer to the accountant names anybody. */
const named = ({ world, place, account }: PlaceCall, staffId: string | null) =>
  isAccountant(account) ? null : staffName(world, place.id, staffId);

export function waitersReport(call: PlaceCall, { span, checks }: SalesPeriod): Body<WaitersReport> {
  // Cancels are counted over all orders of the span and not just over the checks. They are looked
  // up by the waiters that waitersOf lists, so another person's cancels add no row.
  const orders = groupBy(ordersOf(call.world, call.place.id, span), ({ waiter_id }) => waiter_id);
  const waiters = waitersOf(checks).map(({ staff_id, total_minor, count, average_minor, tips }) => ({
    staff_id,
    name: named(call, staff_id)?.name ?? null,
    revenue_minor: total_minor,
    checks: count,
    average_minor,
    tips_minor: tips.cash_minor + tips.cashless_minor,
    cancels: sum(orders.get(staff_id) ?? [], ({ cancels }) => sum(cancels, ({ line }) => line.quantity)),
  }));
  return { waiters };
}

export function paymentsReport({ checks }: SalesPeriod): Body<PaymentsReport> {
  const { total_minor: all, discount_minor, service_minor, bonus_minor } = salesOf(checks);
  // Shares are of the checks' total and rounded one by one, so three equal parts show 33 each and
  // add up to 99.
  const partOf = (part: Order[]) => {
    const amount_minor = salesOf(part).total_minor;
    return { checks: part.length, amount_minor, share_percent: percentOf(amount_minor, all) };
  };
  // The share that partOf gives by money is overwritten further down: 5 of 20 checks make 25
  // percent, whatever they came to.
  const booked = checks.filter(({ tavo }) => tavo);
  return {
    methods: methodsOf(checks).map(({ net_minor: _, ...method }) => ({
      ...method,
      share_percent: percentOf(method.amount_minor, all),
    })),
    types: [...groupBy(checks, ({ aggregator, kind }) => aggregator ?? kind).values()]
      .map((own) => {
        // A group has at least one order, and its orders agree on the key: the aggregator if there
        // is one, otherwise the kind. The first can therefore speak for all.
        const { aggregator, kind } = own[0];
        return {
          kind: aggregator ? ("aggregator" as const) : kind,
          aggregator: aggregator && AGGREGATORS[aggregator],
          ...partOf(own),
        };
      })
      .sort((a, b) => b.amount_minor - a.amount_minor),
    // As on the guests' page, of the checks and not of the money.
    tavo: booked.length > 0 ? { ...partOf(booked), share_percent: percentOf(booked.length, checks.length) } : null,
    discount_minor,
    service_minor,
    bonus_minor,
    promotions: promotionsOf(checks),
  };
}

const FILTERS = {
  all: () => true,
  refunds: ({ refund }: Order) => refund !== null,
  discounts: ({ discount_minor }: Order) => discount_minor > 0,
};
/**
 * The names must be keys of FILTERS, where receiptsReport looks up the test; a filter added there
 * stays out of reach until it is named here.
 */
const readFilter = oneOf("all", "refunds", "discounts");

export function receiptsReport(call: PlaceCall, { span, checks }: SalesPeriod): Body<ReceiptsReportPage> {
  const orders = ordersOf(call.world, call.place.id, span);
  const ended = (how: Order["status"]) => {
    const own = orders.filter(({ status }) => status === how);
    return { count: own.length, total_minor: sum(own, (order) => order.total_minor) };
  };
  // An ending that did not occur gives null and not a row of zeros; "paid" skips this and is
  // reported even at zero.
  const unlessNone = (how: Order["status"]) => (ended(how).count > 0 ? ended(how) : null);
  // The filter narrows only the paged list; the totals and the refunds still cover the whole
  // period. filter returns a new array, so reversing it leaves the shared checks in order, which
  // the refunds below rely on.
  const chosen = checks.filter(FILTERS[readFilter(call.query.get("filter"))]).reverse();
  const { page, next } = pageBefore(chosen, call.query, PAGE);
  return {
    paid: ended("paid"),
    refunded: refundsOf(checks),
    unpaid: unlessNone("unpaid"),
    external: unlessNone("external"),
    next,
    checks: page.map((check) => ({
      check_id: check.id,
      closed_at: instant(check.closed_at),
      kind: check.kind,
      table: check.table?.name ?? null,
      aggregator: check.aggregator && AGGREGATORS[check.aggregator],
      waiter: named(call, check.waiter_id)?.name ?? null,
      guests: check.guests,
      methods: check.payments.map(({ method }) => method.name),
      tavo: check.tavo !== null,
      refunded_minor: check.refund?.amount_minor ?? 0,
      discount_minor: check.discount_minor,
      total_minor: check.total_minor,
      items: billedItems(check),
    })),
    refunds: checks
      .flatMap(({ id, refund }) => {
        // Checks without a refund drop out. The rest are listed in reverse order of their checks,
        // not sorted by the time of the refund.
        if (!refund) return [];
        const { at, line, amount_minor, reason } = refund;
        return {
          check_id: id,
          at: instant(at),
          items: [{ name: line.name, quantity: line.quantity }],
          amount_minor,
          reason,
        };
      })
      .reverse(),
  };
}

export function shiftsReport(call: PlaceCall, { span }: SalesPeriod): Body<ShiftsReport> {
  const shifts = daysOf(call.world, call.place.id, span).map((day) => {
    const { number, opened_at, closed_at, sales_minor, cash_difference_minor } = shiftRow(day);
    return {
      id: day.shift.id,
      number,
      opened_at,
      closed_at,
      sales_minor,
      cash_difference_minor,
      opened_by: named(call, day.shift.manager_id),
    };
  });
  // Reverses the array that map has just made, so the days from daysOf keep their order.
  return { shifts: shifts.reverse() };
}
