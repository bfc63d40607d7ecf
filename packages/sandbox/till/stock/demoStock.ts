/*
 * Builds the starting stock of a place, and for the first venue a past that fits its sales. It
 * measures what the orders used on each day, plans supplier visits that cover this use, and adds a
 * few other documents. All plans are then booked in order of date through the same functions as
 * real documents, so moves, totals and statuses follow the usual rules. Other places get just an
 * empty main warehouse.
 */
import type { Day } from "../../../client/core/api/common";
import type { TillStockDoc, TillStockDocLine } from "../../../client/core/api/ownTill/tillStock";
import { addDays } from "../../../client/core/time/almaty";
import { almatyDay, momentOf } from "../../almaty";
import { demoId, FIRST_PLACE } from "../../demoPlaces";
import { sum } from "../../sums";
import type { World } from "../../world";
import { firstDayOf, ordersOf } from "../history/historyOf";
import { usedBy } from "./balances";
import { book, DRAFT, nextNumber, unbook } from "./booking";
import { demoGoods, demoSuppliers, type GoodKey, goodId, supplierId } from "./demoGoods";
import type { Stock } from "./records";

/**
 * A plan may override any default of a draft, such as the warehouse or the status; the status also
 * tells the loop below how far to take the document.
 */
type Plan = Pick<TillStockDoc, "kind" | "doc_date" | "lines"> & Partial<TillStockDoc>;
/** Thousandths of an ingredient that the sales of these days took. */
type Used = (itemId: string, from: Day, to: Day) => number;

/**
 * These get a much smaller reserve on each visit, so they end up close to running out.
 */
const RUNNING_LOW = ["horse", "chicken", "tomato"].map(goodId);
/**
 * The usual price of lamb is 360,000; the last receipt charges this instead, so a rise in price
 * shows up.
 */
const DEARER = { id: goodId("lamb"), price_minor: 440_000 };
const BAR = demoId("3a7e0001", 2);

/**
 * Steps of 100 below 3000 and of 1000 from there on: 2340 becomes 2400, and 12,100 becomes 13,000.
 */
const roundUp = (milli: number) => (milli < 3000 ? Math.ceil(milli / 100) * 100 : Math.ceil(milli / 1000) * 1000);

/** Every till has its main warehouse; only the first venue keeps goods in it. */
export function demoStock(world: World, placeId: string): Stock {
  const venue = world.places.findIndex(({ id }) => id === placeId) + 1;
  const main = { id: demoId("3a7e0000", venue), name: "Основной склад", main: true, active: true, version: 1 };
  const stock: Stock = {
    items: [],
    warehouses: [main],
    suppliers: [],
    recipes: new Map(),
    docs: [],
    moves: [],
    orders_sent: new Map(),
  };
  const firstDay = firstDayOf(world, placeId);
  // Without a first day of sales there is nothing to plan deliveries from.
  if (placeId !== FIRST_PLACE || firstDay === null) return stock;

  const { began } = world.tillBooks;
  const today = almatyDay(began);
  // Kept by day, because the planning below asks for many overlapping ranges and would otherwise
  // go through the orders each time.
  const days: [Day, Map<string, number>][] = [];
  for (let day = firstDay; day <= today; day = addDays(day, 1)) {
    days.push([day, usedBy(ordersOf(world, placeId, { from: day, to: day }, began))]);
  }
  const used: Used = (id, from, to) =>
    sum(days, ([day, usage]) => (day >= from && day <= to ? (usage.get(id) ?? 0) : 0));
  // The mean of the 14 full days up to yesterday; today is left out, since it may be only partly
  // over.
  const perDay = (id: string) => used(id, addDays(today, -14), addDays(today, -1)) / 14;

  const { items, recipes, prices, supplierOf } = demoGoods();
  // The minimum is three days of sales, so 700 a day gives 2100. Items without a price keep no
  // minimum.
  stock.items = items.map((item) =>
    prices.has(item.id) ? { ...item, min_milli: roundUp(3 * perDay(item.id)) } : item,
  );
  stock.recipes = recipes;
  stock.suppliers = demoSuppliers();
  stock.warehouses.push({ id: BAR, name: "Бар", main: false, active: true, version: 1 });

  // Each supplier comes once a week and brings what is sold until the next time, and a reserve.
  const receipts = stock.suppliers.flatMap(({ id: supplier_id }, index) => {
    const dates = [firstDay];
    // Each supplier comes one day earlier than the one before: the first was last here 1 day ago
    // (92 less 13 weeks), the fourth 4 days ago. The first day of sales must lie before these
    // dates for the list to stay in order.
    for (let back = 92 + index; back > 0; back -= 7) dates.push(addDays(today, -back));
    const brought = new Map<string, number>();
    return dates.map((doc_date, visit): Plan => {
      const next = dates[visit + 1];
      const lines = [...prices].flatMap(([item_id, usual]): TillStockDocLine[] => {
        if (supplierOf.get(item_id) !== supplier_id) return [];
        // Counted in days of average sales. The last visit has no successor, so it brings more,
        // and suppliers whose last visit was longer ago bring the most.
        const reserve = RUNNING_LOW.includes(item_id) ? 1.2 : next ? 6 : 10 + index;
        const needed = used(item_id, firstDay, next ? addDays(next, -1) : today) + reserve * perDay(item_id);
        // Need is counted from the first day and earlier deliveries are taken off. At 1000 a day
        // with 7000 used by the next visit, the first brings 13,000 and the following one 7000.
        // The floor of 100 keeps a line positive when earlier visits already cover the need.
        const quantity_milli = roundUp(Math.max(100, needed - (brought.get(item_id) ?? 0)));
        brought.set(item_id, (brought.get(item_id) ?? 0) + quantity_milli);
        return [{ item_id, quantity_milli, price_minor: item_id === DEARER.id && !next ? DEARER.price_minor : usual }];
      });
      return { kind: "receipt", doc_date, supplier_id, lines };
    });
  });

  // Numbers and counts depend on what was booked before, so order matters. On equal dates the sort
  // keeps receipts ahead of the other documents.
  for (const plan of [...receipts, ...otherDocs(today)].sort((a, b) => a.doc_date.localeCompare(b.doc_date))) {
    const number = nextNumber(stock);
    const doc: TillStockDoc = { ...DRAFT, id: demoId("d0c50000", number), number, warehouse_id: main.id, ...plan };
    stock.docs.push(doc);
    if (plan.status === "draft") continue;
    const at = momentOf(doc.doc_date, "08:30");
    // Sales are not included, which suits the one count here: it is of the bar, while sales are
    // charged to the main warehouse.
    const held = (id: string) =>
      sum(stock.moves, (move) =>
        move.item_id === id && move.warehouse_id === doc.warehouse_id ? move.quantity_milli : 0,
      );
    book(stock, doc, at, prices, held);
    if (plan.status === "reversed") unbook(stock, doc, momentOf(doc.doc_date, "09:10"));
    // A draft has version 1, and each step after it adds one, as when a document is posted or
    // reversed by hand.
    doc.version = plan.status === "reversed" ? 3 : 2;
  }
  return stock;
}

function otherDocs(today: Day): Plan[] {
  const ago = (days: number) => addDays(today, -days);
  // Amounts carry no price, so booking values them at the usual one.
  const line = (key: GoodKey, quantity_milli: number) => ({ item_id: goodId(key), quantity_milli });
  // The count finds 600 of the 750 of wine moved to the bar, so 150 is missing, while coffee
  // matches. The draft is not booked, so its total is written out: 12,000 at 56,250 makes 675,000.
  return [
    {
      kind: "writeoff",
      doc_date: ago(19),
      reason: "processing",
      note: "Проработка нового меню",
      lines: [line("beef", 1500), line("pumpkin", 2000)],
    },
    { kind: "transfer", doc_date: ago(12), to_warehouse_id: BAR, lines: [line("wine", 750), line("coffee", 200)] },
    { kind: "writeoff", doc_date: ago(9), reason: "staff", lines: [line("rice", 1000), line("potato", 2500)] },
    {
      kind: "count",
      doc_date: ago(6),
      warehouse_id: BAR,
      lines: [
        { item_id: goodId("wine"), counted_milli: 600 },
        { item_id: goodId("coffee"), counted_milli: 200 },
      ],
    },
    {
      kind: "writeoff",
      doc_date: ago(5),
      status: "reversed",
      reason: "other",
      note: "Внесли по ошибке",
      lines: [line("flour", 5000)],
    },
    {
      kind: "writeoff",
      doc_date: ago(2),
      reason: "spoilage",
      note: "Отключался холодильник",
      lines: [line("milk", 2000), line("cream", 400)],
    },
    {
      kind: "receipt",
      doc_date: ago(1),
      status: "draft",
      supplier_id: supplierId(3),
      total_minor: 675_000,
      lines: [{ ...line("milk", 12_000), price_minor: 56_250 }],
    },
  ];
}
