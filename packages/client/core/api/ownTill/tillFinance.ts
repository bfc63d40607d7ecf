/*
 * Shapes for a venue's money records: expenses, other income, transfers between accounts and
 * opening balances, with a profit report and a summary for each account. Operations and transfers
 * have an id and a version, while an opening balance is a single versioned value of its account.
 */
import type { Day, Uuid } from "../common";

export type FinanceAccount = "cash" | "bank" | "kaspi" | "other";
export type ExpenseCategory =
  "rent" | "utilities" | "purchases" | "payroll" | "taxes" | "marketing" | "repairs" | "other";
/**
 * The category depends on the kind, so "rent" can't be entered as income; checking kind narrows
 * category.
 */
export type TillFinanceOpFields = (
  | { kind: "expense"; category: ExpenseCategory }
  | { kind: "income"; category: "other_income" }
) & { amount_minor: number; day: Day; account: FinanceAccount };
export type TillFinanceOp = { id: Uuid; version: number; note: string | null } & TillFinanceOpFields;
export type TillFinanceTransferFields = {
  from_account: FinanceAccount;
  to_account: FinanceAccount; // never the same account
  amount_minor: number;
  day: Day;
};
export type TillFinanceTransfer = { id: Uuid; version: number; note: string | null } & TillFinanceTransferFields;
export type TillFinanceOpening = { amount_minor: number; day: Day; expected_version: number }; // balance on that morning; below 0 = debt
export type TillFinanceReport = {
  revenue_minor: number;
  cost_minor: number | null; // null: the venue keeps no stock
  gross_minor: number;
  expenses: { category: ExpenseCategory; amount_minor: number }[];
  till_expenses_minor: number;
  fees_minor: number;
  expenses_minor: number;
  income_minor: number;
  profit_minor: number;
};
export type TillFinanceAccount = {
  account: FinanceAccount;
  opening: { amount_minor: number; day: Day; version: number } | null;
  start_minor: number | null; // null: no opening balance to count from
  start_day: Day;
  /**
   * Null means unknown, not zero: showing 0 would claim an empty account. Totals over accounts
   * have to leave such a one out.
   */
  end_minor: number | null;
  till_minor: number; // signed
  income_minor: number;
  expense_minor: number;
  transfers_in_minor: number;
  transfers_out_minor: number;
};
