/*
 * Turns a sales report into a list of tables made wholly of strings, ready to be drawn. Each
 * section gives `table` its headings and a function that names the cells of one row; `table` then
 * puts the cells in the order of the headings. Sums arrive in minor units and are formatted here,
 * so 400 becomes "4 ₸". Tips, promotions and combos are left out when there is nothing to show,
 * while the other tables stay even without rows.
 */
import type { Named } from "../../core/api/common";
import type { TillSalesReport } from "../../core/api/ownTill/tillReports";
import { labelOf } from "../../core/format/labelOf";
import type { Words } from "../kit/context";
import { tillSetupComboCopy } from "../kit/copy/tillSetupComboCopy";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { MISSING } from "../kit/lines/stockTexts";
import { minorText as money } from "../kit/tillFormats";
import { almatyTime } from "../kit/tillTime";

/** The first cell of a row is its name. */
export type TableTexts = { id: string; title: string; lead?: string; columns: string[]; rows: string[][] };

/** The cells are named like the columns, so that none can land under the wrong head. */
function table<R, K extends string>(
  id: string,
  title: string,
  columns: Record<K, string>,
  rows: R[] | undefined,
  cells: (row: R) => Record<NoInfer<K>, string | number>,
): TableTexts {
  // The keys of `columns` alone decide the order and the choice of cells. With columns `name` and
  // `total`, a row `{ total: "4 ₸", guests: 3, name: "7" }` gives `["7", "4 ₸"]`, and `guests` is
  // dropped. `NoInfer` takes the keys from the headings only, so a forgotten cell fails to compile
  // instead of printing "undefined".
  const inOrder = (row: Record<string, string | number>) => Object.keys(columns).map((key) => String(row[key]));
  return { id, title, columns: Object.values(columns), rows: (rows ?? []).map((row) => inOrder(cells(row))) };
}

/**
 * The empty array vanishes in the `flat()` that ends `reportTables`.
 */
const unlessEmpty = (texts: TableTexts) => (texts.rows.length > 0 ? texts : []);
/**
 * Only a missing sum gets the mark; zero is a real amount and is printed as one.
 */
const moneyIfAny = (minor: number | null) => (minor == null ? MISSING : money(minor));

/**
 * Zero and null both leave by the first line, zero as a plain sum without a sign. Otherwise the
 * sign is written here and the sum is made absolute, so that −15000 gives "−150 ₸" with one minus.
 */
function difference(minor: number | null): string {
  if (!minor) return moneyIfAny(minor);
  return `${minor < 0 ? "−" : "+"}${money(Math.abs(minor))}`;
}

/**
 * The order matters: a sale at a table keeps the table's name even when it is also marked as
 * delivery, and takeaway is what remains.
 */
function placeName(t: TillTexts["reports"], row: TillSalesReport["tables"][number]): string {
  if (row.table) return t.tableName(row.table.name);
  if (row.delivery) return t.delivery;
  return row.aggregator ? labelOf(t.aggregators, row.aggregator) : t.takeaway;
}

export function reportTables({ c: { reports: t }, locale }: Words, report: Partial<TillSalesReport>): TableTexts[] {
  const { tips } = report;
  const combos = tillSetupComboCopy[locale];
  const person = (staff: Named | null) => staff?.name ?? t.noWaiter;
  const tipMethods = (tips?.methods ?? []).map(({ name, amount_minor }) => `${name} ${money(amount_minor)}`).join(", ");
  // Where a row is spread, its raw fields come first so that the formatted cells replace any of
  // the same name.
  return [
    table("methods", t.methods, t.methodColumns, report.methods, (row) => ({
      name: row.name,
      payments: row.count,
      amount: money(row.amount_minor),
      fee: money(row.fee_minor),
      refunded: money(row.refunded_minor),
      net: money(row.net_minor),
    })),
    table("waiters", t.waiters, t.waiterColumns, report.waiters, (row) => ({
      ...row,
      name: person(row.staff),
      total: money(row.total_minor),
      average: money(row.average_minor),
    })),
    tips
      ? {
          ...table("tips", t.tips, t.tipColumns, tips.staff, (row) => ({
            name: person(row.staff),
            cashless: money(row.cashless_minor),
            cash: money(row.cash_minor),
          })),
          lead: t.tipsLead(money(tips.cashless_minor), money(tips.cash_minor), tipMethods),
        }
      : [],
    table("dishes", t.dishes, t.dishColumns, report.dishes, (row) => ({ ...row, total: money(row.total_minor) })),
    table("options", t.options, t.optionColumns, report.options, (row) => ({ ...row, total: money(row.total_minor) })),
    unlessEmpty(
      table("promotions", t.promotions, t.promotionColumns, report.promotions, (row) => ({
        ...row,
        discount: money(row.discount_minor),
      })),
    ),
    unlessEmpty(
      table("combos", combos.report, combos.reportColumns, report.combos, (row) => ({
        ...row,
        total: money(row.total_minor),
      })),
    ),
    table("tables", t.tables, t.tableColumns, report.tables, (row) => ({
      ...row,
      name: placeName(t, row),
      total: money(row.total_minor),
    })),
    table("shifts", t.shifts, t.shiftColumns, report.shifts, (row) => ({
      number: `№${row.number}`,
      opened: almatyTime(row.opened_at),
      closed: row.closed_at ? almatyTime(row.closed_at) : t.open,
      sales: money(row.sales_minor),
      expected: moneyIfAny(row.cash_expected_minor),
      counted: moneyIfAny(row.cash_counted_minor),
      difference: difference(row.cash_difference_minor),
    })),
  ].flat();
}
