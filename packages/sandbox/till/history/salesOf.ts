/*
 * Sums up lists of orders by dish, option, payment method, waiter and promotion. The functions
 * hold no state and don't filter by status, so the caller has to pass paid checks. They build on
 * each other: `salesOf` subtracts what `refundsOf` finds, `waitersOf` runs `salesOf` on each
 * waiter's checks, and `cashOf` reads the cash rows of `methodsOf`, which `makeDay` uses for the
 * money expected in the drawer.
 */
import { groupBy, sum } from "../../sums";
import type { Order } from "./records";

// Every page sums through these, so that a figure is the same everywhere. They take paid checks (`checksOf`).

/** `net_minor`, sales less refunds, is what the pages call revenue. */
export function salesOf(checks: Order[]) {
  // Refunds lower `net_minor` alone; the total and the average check keep the full bill. Without
  // checks the average is 0, not a division by zero.
  const total_minor = sum(checks, (check) => check.total_minor);
  return {
    count: checks.length,
    total_minor,
    net_minor: total_minor - refundsOf(checks).total_minor,
    average_minor: checks.length === 0 ? 0 : Math.round(total_minor / checks.length),
    guests: sum(checks, (check) => check.guests),
    discount_minor: sum(checks, (check) => check.discount_minor),
    service_minor: sum(checks, (check) => check.service_minor),
    bonus_minor: sum(checks, (check) => check.bonus_minor),
  };
}

export function refundsOf(checks: Order[]) {
  const refunds = checks.flatMap(({ refund }) => refund ?? []);
  return { count: refunds.length, total_minor: sum(refunds, (refund) => refund.amount_minor) };
}

/** By their amount, the largest first. `cost_minor` is null without a recipe; `refunded` counts portions. */
export function dishesOf(checks: Order[]) {
  const refunded = checks.flatMap(({ refund }) => refund?.line ?? []);
  const sold = groupBy(
    checks.flatMap(({ lines }) => lines),
    (line) => line.item_id,
  );
  return [...sold.values()]
    .map((lines) => {
      // The first line speaks for the whole group, also on whether the dish has a recipe.
      const { item_id, name, section, combo, cost_minor } = lines[0];
      return {
        item_id,
        name,
        section,
        combo,
        quantity: sum(lines, (line) => line.quantity),
        total_minor: sum(lines, (line) => line.total_minor),
        cost_minor: cost_minor === null ? null : sum(lines, (line) => line.cost_minor ?? 0),
        refunded: sum(refunded, (line) => (line.item_id === item_id ? line.quantity : 0)),
      };
    })
    .sort((a, b) => b.total_minor - a.total_minor);
}

export function optionsOf(checks: Order[]) {
  // An option is taken with every portion, so it carries the line's quantity: 3 portions with an
  // add-on of 20,000 count as 3 and 60,000. Options of the same name on different dishes share a
  // row.
  const taken = checks.flatMap(({ lines }) =>
    lines.flatMap(({ options, quantity }) => options.map((option) => ({ ...option, quantity }))),
  );
  return [...groupBy(taken, ({ name }) => name)]
    .map(([name, rows]) => ({
      name,
      quantity: sum(rows, (row) => row.quantity),
      total_minor: sum(rows, (row) => row.quantity * row.price_minor),
    }))
    .sort((a, b) => b.quantity - a.quantity);
}

export function methodsOf(checks: Order[]) {
  const byMethod = groupBy(
    checks.flatMap(({ payments }) => payments),
    ({ method }) => method.id,
  );
  return [...byMethod]
    .map(([id, payments]) => {
      const amount_minor = sum(payments, (payment) => payment.amount_minor);
      const fee_minor = sum(payments, (payment) => payment.fee_minor);
      // Refunds are found by method id within the methods that took payments. `settle` pays a
      // refunded check by the refund's method, so that row exists.
      const refunded_minor = sum(checks, ({ refund }) => (refund?.method.id === id ? refund.amount_minor : 0));
      // 1,000,000 taken, less a fee of 10,000 and refunds of 200,000, leaves 790,000.
      const net_minor = amount_minor - fee_minor - refunded_minor;
      const { kind, name } = payments[0].method;
      // `count` is of payments: a check split between two methods counts once in each.
      return { kind, name, count: payments.length, amount_minor, fee_minor, refunded_minor, net_minor };
    })
    .sort((a, b) => b.amount_minor - a.amount_minor);
}

/** `staff_id` null: sales without a waiter. */
export function waitersOf(checks: Order[]) {
  return [...groupBy(checks, ({ waiter_id }) => waiter_id)]
    .map(([staff_id, own]) => ({ staff_id, ...salesOf(own), tips: tipsOf(own) }))
    .sort((a, b) => b.total_minor - a.total_minor);
}

/**
 * A tip without a method is cash. Tips stay out of `payments`, so neither `methodsOf` nor `cashOf`
 * includes them.
 */
export const tipsOf = (checks: Order[]) => ({
  cashless_minor: sum(checks, ({ tip }) => (tip?.method ? tip.amount_minor : 0)),
  cash_minor: sum(checks, ({ tip }) => (tip && !tip.method ? tip.amount_minor : 0)),
});

export function promotionsOf(checks: Order[]) {
  // The null group holds checks without a promotion and is dropped. In the others `discount_minor`
  // comes from the promotion, as `settle` gives none beside a discount.
  return [...groupBy(checks, ({ promotion }) => promotion)].flatMap(([name, own]) =>
    name === null ? [] : { name, checks: own.length, discount_minor: sum(own, (check) => check.discount_minor) },
  );
}

/** `uncosted_minor`: sold without a recipe. */
export function costOf(checks: Order[]) {
  // A line without a recipe adds 0 to the cost, and its sales go to `uncosted_minor` to show how
  // much of the cost is unknown.
  const lines = checks.flatMap((check) => check.lines);
  return {
    cost_minor: sum(lines, (line) => line.cost_minor ?? 0),
    uncosted_minor: sum(lines, (line) => (line.cost_minor === null ? line.total_minor : 0)),
  };
}

/** Cash taken less cash given back. */
export const cashOf = (checks: Order[]) => sum(methodsOf(checks), (row) => (row.kind === "cash" ? row.net_minor : 0));
