/*
 * Answers the search box of the reports. The query is taken apart into a period, a sum and words;
 * a sum leads to checks near it, and anything else is looked up in sales, stock and the list of
 * screens. Each source checks access for itself and returns results in one common shape. The
 * results are then ranked together, and the first becomes the top one.
 */
import type { AnalyticsTab } from "../../../client/core/api/reports/analytics";
import type { ReportFound, ReportSearch } from "../../../client/core/api/reports/reportsHub";
import { addDays } from "../../../client/core/time/almaty";
import type { PlaceCall } from "../../area";
import { instant } from "../../instant";
import { groupBy, sum } from "../../sums";
import { tillMenu } from "../../till/catalogue/tillMenu";
import { billLines } from "../../till/history/billLines";
import { checksOf, tillToday } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { dishesOf, salesOf } from "../../till/history/salesOf";
import { staffOf } from "../../till/staff/staffOf";
import { stockOf } from "../../till/stock/stockOf";
import { isAccountant, tabAccess } from "../access";
import { type ProductLeft, productsLeft, toOrder } from "../stock/productsLeft";
import { type Asked, daysBack, type FoundPeriod, matches, takeApart } from "./searchWords";

type Screen = NonNullable<ReportFound["screen"]>;
type Figures = NonNullable<ReportFound["figures"]>;

const MOST_MATCHES = 12;
const ORDER_DAYS = 7;
const AGGREGATORS = { wolt: "Wolt", glovo: "Glovo", yandex: "Яндекс Еда", other: "Другой агрегатор" };

/**
 * The words hold names in several languages for matching and are never shown. A screen without a
 * tab has no access to check.
 */
const SCREENS: [Screen, words: string, tab?: AnalyticsTab][] = [
  ["order", "заказ поставщикам тапсырыс order suppliers", "stock"],
  ["accountant", "бухгалтер excel выгрузка accountant"],
  ["forecast", "прогноз болжам forecast", "forecast"],
  ["reviews", "отзывы рейтинг пікірлер reviews rating", "guests"],
  ["stock", "склад остатки қойма stock", "stock"],
  ["sales", "продажи выручка сатылым түсім sales revenue", "sales"],
  ["guests", "гости қонақтар guests", "guests"],
  ["goal", "цель план мақсат goal"],
  ["settings", "настройки баптаулар settings"],
  ["control", "контроль находки бақылау control findings", "control"],
  ["receipts", "чеки возвраты чектер қайтарулар checks refunds receipts", "sales"],
];

export function search(call: PlaceCall): ReportSearch {
  const q = (call.query.get("q") ?? "").trim();
  const today = tillToday(call.world, call.place.id);
  const asked = takeApart(q, today);
  // Gives 1 if the first word of the query matches the first word of the name, else 0, so names
  // that begin with the query rise.
  const begins = ({ name }: ReportFound) => Number(matches(asked.words.slice(0, 1), name.split(" ")[0] ?? ""));
  // Without a named period, words are looked up in the last 30 days. The sort keeps equal results
  // in their old order, so sales stay before stock and stock before screens, and checks stay
  // nearest first. Cutting to 12 comes after sorting, or a good match from a later source could be
  // lost; with no results top is undefined.
  const [top, ...results] = (
    asked.sum_minor === null
      ? [...inSales(call, asked, asked.period ?? daysBack(30, today)), ...inStock(call, asked), ...screens(call, q)]
      : checksNear(call, asked.sum_minor, asked.period)
  )
    .sort((a, b) => begins(b) - begins(a))
    .slice(0, MOST_MATCHES);
  return { q, top, results };
}

const checksIn = ({ world, place }: PlaceCall, { first_day, last_day }: FoundPeriod) =>
  checksOf(world, place.id, { from: first_day, to: last_day });

/** Refunds come off the day's revenue, but not off a waiter's: their own pages reckon so too. */
function salesFigures(checks: Order[], revenue: "net_minor" | "total_minor"): Figures {
  const { count, average_minor, guests, ...sales } = salesOf(checks);
  return [
    { metric: "revenue", value: sales[revenue] },
    { metric: "checks", value: count },
    { metric: "average", value: count > 0 ? average_minor : null },
    { metric: "guests", value: guests },
  ];
}

const profitOf = ({ total_minor, cost_minor }: ReturnType<typeof dishesOf>[number]) => total_minor - (cost_minor ?? 0);

/**
 * Gets the period twice: named is what the query said, perhaps nothing, and period is the one to
 * reckon with.
 */
function inSales(call: PlaceCall, { words, period: named }: Asked, period: FoundPeriod): ReportFound[] {
  const { world, place, account } = call;
  const access = tabAccess(call, "sales");
  const checks = access.open ? checksIn(call, period) : [];
  // A query of a period alone, such as a day, gives one result with that period's figures. It
  // appears even if sales are closed to the account, then with its access and no figures; the
  // other sales results are left out in that case.
  if (named && words.length === 0) {
    const figures = access.open ? salesFigures(checks, "net_minor") : [];
    return [{ kind: "period", id: `${period.first_day} ${period.last_day}`, name: "", period, access, figures }];
  }
  if (!access.open) return [];

  const sold = dishesOf(checks);
  const dishFigures = (rows: typeof sold): Figures => {
    const revenue = sum(rows, (row) => row.total_minor);
    // Dishes without a known cost stay out of the profit, as their whole revenue would otherwise
    // pass for it. If no row has a cost, the profit is null.
    const costed = rows.filter(({ cost_minor }) => cost_minor !== null);
    // The share is of everything sold in the period, not of what was found: 30 000 of 120 000
    // gives 25.
    const all = sum(sold, (row) => row.total_minor);
    return [
      { metric: "sold", value: sum(rows, (row) => row.quantity) },
      { metric: "revenue", value: revenue },
      { metric: "profit", value: costed.length > 0 ? sum(costed, profitOf) : null },
      { metric: "share", value: all > 0 ? Math.round((revenue / all) * 100) : null },
    ];
  };
  // Dishes come from the menu, so one that didn't sell is still found, with 0 sold and no section.
  // A sold dish that has left the menu isn't found by its own name but still counts in its
  // section.
  const dishes = tillMenu(world, place.id)
    .items.filter(({ name }) => matches(words, name))
    .map(({ item_id: id, name }): ReportFound => {
      const own = sold.filter(({ item_id }) => item_id === id);
      return { kind: "dish", id, name, sub: own[0]?.section, period, figures: dishFigures(own) };
    });
  const sections = [...groupBy(sold, ({ section }) => section)]
    .filter(([name]) => matches(words, name))
    .map(([name, rows]): ReportFound => ({ kind: "category", id: name, name, period, figures: dishFigures(rows) }));
  const waiters = staffOf(world, place.id)
    .members.filter(({ role, name }) => role === "waiter" && !isAccountant(account) && matches(words, name))
    .map(({ id, name }): ReportFound => {
      const figures = salesFigures(
        checks.filter(({ waiter_id }) => waiter_id === id),
        "total_minor",
      );
      return { kind: "waiter", id, name, period, figures };
    });
  return [...dishes, ...sections, ...waiters];
}

function inStock(call: PlaceCall, { words }: Asked): ReportFound[] {
  // Stock needs a word to look for, so a query of nothing but a period finds no products.
  if (!tabAccess(call, "stock").open || words.length === 0) return [];
  const products = productsLeft(call.world, call.place.id);
  const toPay = (rows: ProductLeft[]): Figures => {
    // Quantities are in thousandths of a unit, hence the division: 2500 at a price of 120_000
    // comes to 300_000. Each row is rounded before adding, and a product without a price adds 0.
    const value = sum(rows, (row) => Math.round((toOrder(row, ORDER_DAYS) * (row.price_minor ?? 0)) / 1000));
    // With nothing to pay the figure is left out instead of being shown as 0.
    return value > 0 ? [{ metric: "to_order", value }] : [];
  };
  const found = products
    .filter(({ name }) => matches(words, name))
    .map((product): ReportFound => {
      const { item_id: id, name, unit, left_milli, days_left } = product;
      const left: Figures = [
        { metric: "left", value: left_milli, unit },
        { metric: "days_left", value: days_left },
      ];
      return { kind: "product", id, name, figures: [...left, ...toPay([product])] };
    });
  const suppliers = stockOf(call.world, call.place.id)
    .suppliers.filter(({ name }) => matches(words, name))
    .map(({ id, name }): ReportFound => {
      // A supplier's sum covers all its products, whether or not their names match the query.
      return { kind: "supplier", id, name, figures: toPay(products.filter(({ supplier_id }) => supplier_id === id)) };
    });
  return [...found, ...suppliers];
}

function screens(call: PlaceCall, query: string): ReportFound[] {
  // Matches the query as typed and not the words left by takeApart, so words taken for a period
  // count here too.
  const words = query.toLowerCase().split(/\s+/).filter(Boolean);
  // Screens that the account can't open are still listed, with their access beside them.
  return SCREENS.filter(([, names]) => matches(words, names)).map(([screen, , tab]) => ({
    kind: "screen",
    id: screen,
    name: "",
    screen,
    access: tab && tabAccess(call, tab),
  }));
}

/** Within a hundredth of the sum: the nearest first, and of equal ones the latest. */
function checksNear(call: PlaceCall, sum_minor: number, period: FoundPeriod | null): ReportFound[] {
  if (!tabAccess(call, "sales").open) return [];
  const { world, place } = call;
  const today = tillToday(world, place.id);
  // Measured against the check's full total, before any refund.
  const off = (check: Order) => Math.abs(check.total_minor - sum_minor);
  return (period ? checksIn(call, period) : checksOf(world, place.id, { from: addDays(today, -30), to: today }))
    .filter((check) => off(check) <= sum_minor / 100)
    .sort((a, b) => off(a) - off(b) || b.closed_at - a.closed_at)
    .map((check) => ({
      kind: "check",
      id: check.id,
      name: `№${check.number}`,
      check: {
        closed_at: instant(check.closed_at),
        table: check.table?.name,
        aggregator: check.aggregator ? AGGREGATORS[check.aggregator] : undefined,
        items: billLines(check),
        total_minor: check.total_minor,
        refunded_minor: check.refund?.amount_minor,
        methods: check.payments.map(({ method }) => method.name),
      },
    }));
}
