/*
 * Makes up the finance records a place starts with. For the first place it walks the 101 days that
 * end at `began` and writes each row of OPS and TRANSFERS whenever its date of the month comes by,
 * then adds opening balances; other places start empty. The tables are in tenge, the records in
 * minor units, 100 to the tenge.
 */
import type { ExpenseCategory, FinanceAccount } from "../../../client/core/api/ownTill/tillFinance";
import { almatyDay, DAY } from "../../almaty";
import { eachDay } from "../../days";
import { demoId, FIRST_PLACE } from "../../demoPlaces";
import type { Finance } from "./financeOf";

// Every month, on that day of it.
const OPS: [date: number, ExpenseCategory | "other_income", tenge: number, FinanceAccount, note: string | null][] = [
  [1, "rent", 2_400_000, "bank", "Зал и летняя веранда"],
  [3, "purchases", 185_000, "kaspi", "Упаковка и бытовая химия"],
  [5, "payroll", 2_150_000, "bank", "За вторую половину прошлого месяца"],
  [7, "marketing", 240_000, "kaspi", "Съёмка меню и соцсети"],
  [10, "utilities", 465_000, "bank", null],
  [12, "other_income", 150_000, "kaspi", "Аренда зала под съёмку"],
  [14, "repairs", 68_000, "cash", "Чистка вытяжки"],
  [20, "payroll", 2_050_000, "bank", "За первую половину месяца"],
  [25, "taxes", 1_320_000, "bank", null],
];
const TRANSFERS: [date: number, from: FinanceAccount, tenge: number, note: string | null][] = [
  [4, "kaspi", 7_500_000, null],
  [16, "cash", 2_300_000, "Выручка сдана в банк"],
];

export function demoFinance(placeId: string, began: number): Finance {
  const finance: Finance = { ops: [], transfers: [], openings: {} };
  if (placeId !== FIRST_PLACE) return finance;
  const from = almatyDay(began - 100 * DAY);
  for (const [index, day] of eachDay({ from, to: almatyDay(began) }).entries()) {
    // The text after the second dash is the date: "2026-03-05" gives 5.
    const due = ([date]: [number, ...unknown[]]) => date === Number(day.slice(8));
    for (const [, category, tenge, account, note] of OPS.filter(due)) {
      // The id comes from the day's index, so two rows of OPS with the same date would share one.
      const op = { id: demoId("f1a00000", index), version: 1, amount_minor: tenge * 100, day, account, note };
      finance.ops.push(
        category === "other_income" ? { ...op, kind: "income", category } : { ...op, kind: "expense", category },
      );
    }
    for (const [, from_account, tenge, note] of TRANSFERS.filter(due)) {
      const id = demoId("f1b00000", index);
      finance.transfers.push({
        id,
        version: 1,
        from_account,
        to_account: "bank",
        amount_minor: tenge * 100,
        day,
        note,
      });
    }
  }
  // The openings are dated to the first day walked, so every movement written above falls on or
  // after them.
  const opening = (tenge: number) => ({ amount_minor: tenge * 100, day: from, version: 1 });
  finance.openings = { cash: opening(420_000), bank: opening(6_800_000), kaspi: opening(1_250_000) };
  return finance;
}
