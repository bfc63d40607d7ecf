/*
 * Works out a place's profit and loss and the movement of its money accounts from paid checks, the
 * shifts' cash movements and the finance records. Both results draw on the same sources, so they
 * can be held against each other: an account takes the net of its payment methods, while the
 * report takes the sales and counts the fees as an expense. Nothing is stored here; each call
 * counts afresh.
 */
import type {
  FinanceAccount,
  TillFinanceAccount,
  TillFinanceReport,
} from "../../../client/core/api/ownTill/tillFinance";
import type { TillPaymentKind } from "../../../client/core/api/ownTill/tillSalesRules";
import { addDays } from "../../../client/core/time/almaty";
import type { Days } from "../../days";
import { sum } from "../../sums";
import type { World } from "../../world";
import { checksOf, shiftsOf } from "../history/historyOf";
import { costOf, methodsOf, salesOf } from "../history/salesOf";
import { stockOf } from "../stock/stockOf";
import { EXPENSES, financeOf, onDays } from "./financeOf";

/**
 * Each kind of payment lands in exactly one account, so no payment is counted twice over the
 * accounts.
 */
const ACCOUNT_OF: Record<TillPaymentKind, FinanceAccount> = {
  cash: "cash",
  bank_card: "bank",
  kaspi_pos: "kaspi",
  custom: "other",
};

const total = <T extends { amount_minor: number }>(rows: T[], counts: (row: T) => boolean) =>
  sum(rows.filter(counts), (row) => row.amount_minor);

/**
 * The result is positive whichever sign the movements carry, and callers subtract it.
 */
function paidOutOfTill(world: World, placeId: string, days: Days) {
  const movements = shiftsOf(world, placeId, days).flatMap((shift) => shift.cash_movements);
  return Math.abs(total(movements, ({ kind }) => kind === "expense"));
}

export function profitAndLoss(world: World, placeId: string, days: Days): TillFinanceReport {
  const checks = checksOf(world, placeId, days);
  const ops = onDays(financeOf(world, placeId).ops, days);
  const revenue_minor = salesOf(checks).net_minor;
  // Without recipes the cost is unknown rather than zero: it is reported as null, and gross profit
  // then equals revenue.
  const cost_minor = stockOf(world, placeId).recipes.size > 0 ? costOf(checks).cost_minor : null;
  const gross_minor = revenue_minor - (cost_minor ?? 0);
  // These rows cover recorded operations only. Money paid out of the till and fees join the total
  // further down, so the rows may add up to less than expenses_minor.
  const expenses = EXPENSES.map((category) => ({
    category,
    amount_minor: total(ops, (op) => op.category === category),
  })).filter(({ amount_minor }) => amount_minor > 0);
  const till_expenses_minor = paidOutOfTill(world, placeId, days);
  const fees_minor = sum(methodsOf(checks), (method) => method.fee_minor);
  const expenses_minor = total(ops, ({ kind }) => kind === "expense") + till_expenses_minor + fees_minor;
  const income_minor = total(ops, ({ kind }) => kind === "income");
  return {
    revenue_minor,
    cost_minor,
    gross_minor,
    expenses,
    till_expenses_minor,
    fees_minor,
    expenses_minor,
    income_minor,
    profit_minor: gross_minor - expenses_minor + income_minor,
  };
}

function movementOf(world: World, placeId: string, account: FinanceAccount, days: Days) {
  const finance = financeOf(world, placeId);
  const ops = onDays(finance.ops, days).filter((op) => op.account === account);
  const transfers = onDays(finance.transfers, days);
  const methods = methodsOf(checksOf(world, placeId, days)).filter(({ kind }) => ACCOUNT_OF[kind] === account);
  const paidOut = account === "cash" ? paidOutOfTill(world, placeId, days) : 0;
  return {
    till_minor: sum(methods, (method) => method.net_minor) - paidOut,
    income_minor: total(ops, ({ kind }) => kind === "income"),
    expense_minor: total(ops, ({ kind }) => kind === "expense"),
    transfers_in_minor: total(transfers, ({ to_account }) => to_account === account),
    transfers_out_minor: total(transfers, ({ from_account }) => from_account === account),
  };
}

const netOf = (moved: ReturnType<typeof movementOf>) =>
  moved.till_minor + moved.income_minor - moved.expense_minor + moved.transfers_in_minor - moved.transfers_out_minor;

/** With an opening balance inside the period the account is counted from that morning on. */
export function accountLine(world: World, placeId: string, account: FinanceAccount, days: Days): TillFinanceAccount {
  const opening = financeOf(world, placeId).openings[account] ?? null;
  // An opening dated after the period cannot count. Start and end are then null, though the
  // movement is still given.
  const counted = opening && opening.day <= days.to ? opening : null;
  const start_day = counted && counted.day > days.from ? counted.day : days.from;
  const moved = (from: string, to: string) => movementOf(world, placeId, account, { from, to });
  // Carries the opening forward to the evening before start_day. For March, an opening of 10
  // January adds what moved from 10 January to 28 February; one of 10 March gives a range from 10
  // to 9 March, which holds no day and adds nothing.
  const start_minor = counted && counted.amount_minor + netOf(moved(counted.day, addDays(start_day, -1)));
  const movement = moved(start_day, days.to);
  const end_minor = start_minor === null ? null : start_minor + netOf(movement);
  return { account, opening, start_minor, start_day, end_minor, ...movement };
}
