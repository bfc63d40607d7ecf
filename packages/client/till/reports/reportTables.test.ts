/*
 * Checks the report's tables through their finished texts, using the English copy: which tables
 * appear, how a place of sale is named and how a shift's cash difference reads.
 */
import type { TillSalesReport } from "../../core/api/ownTill/tillReports";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import { reportTables } from "./reportTables";

/**
 * A report may be partial, so a test gives just the fields it is about.
 */
const tablesOf = (report: Partial<TillSalesReport>) => reportTables({ c: tillSetupCopy.en, locale: "en" }, report);
const rowsOf = (id: string, report: Partial<TillSalesReport>) =>
  tablesOf(report).find((table) => table.id === id)?.rows;

test("tips, promotions and combos have a table only when there are any", () => {
  expect(tablesOf({ tips: null, promotions: [] }).map(({ title }) => title)).toEqual([
    "Payment methods",
    "Waiters",
    "Dishes",
    "Add-ons",
    "Tables",
    "Shifts",
  ]);
});

// The cases also fix the order of precedence: a table wins over delivery, and delivery over an
// aggregator.
test.each([
  [{ table: { name: "7" }, delivery: true }, "Table 7"],
  [{ table: { name: "Bar 2" } }, "Bar 2"],
  [{ delivery: true, aggregator: "other" as const }, "Delivery"],
  [{ aggregator: "other" as const }, "Another aggregator"],
  [{}, "Takeaway"],
])("sales at %j stand under %s", (where, name) => {
  // `where` is spread last to replace the nulls before it.
  const row = { table: null, delivery: false, aggregator: null, checks: 2, guests: 3, total_minor: 400, ...where };
  expect(rowsOf("tables", { tables: [row] })).toEqual([[name, "2", "3", "4 ₸"]]);
});

// The minus is the typographic sign, not a hyphen.
test.each([
  [-15_000, "−150 ₸"],
  [15_000, "+150 ₸"],
  [0, "0 ₸"],
  [null, "—"],
])("a shift's cash difference of %j reads %s", (cash_difference_minor, text) => {
  // 05:00 UTC reads as 10:00, five hours ahead.
  const shift = {
    number: 3,
    opened_at: "2026-03-01T05:00:00Z",
    closed_at: null,
    sales_minor: 100,
    cash_expected_minor: 0,
    cash_counted_minor: null,
  };
  expect(rowsOf("shifts", { shifts: [{ ...shift, cash_difference_minor }] })).toEqual([
    ["№3", "01.03, 10:00", "open", "1 ₸", "0 ₸", "—", text],
  ]);
});
