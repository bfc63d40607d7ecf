/*
 * Builds a place's short task list from till and stock data and stores which tasks were ticked by
 * hand. tasksOf derives the tasks anew at each call and joins them by id with the marks in hubOf's
 * done map; markTask writes those marks. The order task can also be done without a mark, once
 * orders have gone to the suppliers concerned, so that state lives in the stock record too.
 */
import type { ReportTask } from "../../../client/core/api/reports/reportsHub";
import { addDays } from "../../../client/core/time/almaty";
import { momentOf } from "../../almaty";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { tillMenu } from "../../till/catalogue/tillMenu";
import { checksOf, tillToday } from "../../till/history/historyOf";
import { dishesOf } from "../../till/history/salesOf";
import { cutoffOf } from "../../till/setup/tillOf";
import { stockOf } from "../../till/stock/stockOf";
import type { World } from "../../world";
import { tillAccess } from "../access";
import { lastDays } from "../period";
import { priceRises } from "../stock/priceRises";
import { productsLeft, toOrder } from "../stock/productsLeft";
import { USUAL_ORDER_DAYS } from "../stock/stockOrder";
import { hubOf } from "./hubOf";

const ORDER = "order";
const SLOW_PORTIONS = 5;
const DONE_DAYS = 7;

export function tasksOf(world: World, placeId: string): ReportTask[] {
  if (!tillAccess(world, placeId).open) return [];
  const today = tillToday(world, placeId);
  const ticked = (id: string): Pick<ReportTask, "id" | "done" | "done_by"> => {
    const day = hubOf(world, placeId).done.get(id);
    // A tick on the order holds for its own day only. The others hold for seven days: ticked on
    // the 10th, a task is done through the 16th and open again on the 17th.
    const done = day !== undefined && (id === ORDER ? day === today : day > addDays(today, -DONE_DAYS));
    return done ? { id, done, done_by: "hand" } : { id, done };
  };

  const rises = priceRises(world, placeId).flatMap(({ item_id, name, percent, dishes: [dish] }): ReportTask[] => {
    if (!dish) return [];
    const { name: dish_name, before_percent, after_percent } = dish;
    const price = { name, percent, dish_name, before_percent, after_percent };
    return [{ ...ticked(`price-${item_id}`), kind: "price", price }];
  });
  const slow = slowDishes(world, placeId).map(
    ({ item_id, name, quantity }): ReportTask => ({
      ...ticked(`slow-${item_id}`),
      kind: "slow",
      slow: { name, quantity },
    }),
  );
  // At most one task of each kind is shown. Ticked ones are not filtered out, so the next price
  // rise or slow dish does not step in after a tick.
  const tasks = [...rises.slice(0, 1), ...slow.slice(0, 1)];

  const due = productsLeft(world, placeId).filter((product) => toOrder(product, USUAL_ORDER_DAYS) > 0);
  if (due.length === 0) return tasks;
  const { orders_sent } = stockOf(world, placeId);
  const since = momentOf(today, cutoffOf(world, placeId));
  // Suppliers count once however many products are due, and products without a supplier add none.
  // If all due products lack one, both counts are 0, and only the test for zero below keeps the
  // order from passing as sent.
  const suppliers = [...new Set(due.flatMap(({ supplier_id }) => supplier_id ?? []))];
  const sent = suppliers.flatMap((id) => orders_sent.get(id) ?? []).filter((at) => at >= since);
  const order = { sent_suppliers: sent.length };
  // One supplier who knows does not make the order complete.
  if (sent.length === 0 || sent.length < suppliers.length) {
    return [{ ...ticked(ORDER), kind: "order", order }, ...tasks];
  }
  // Reached only when each supplier has an order since the day's cutoff; the latest of them dates
  // the whole.
  const sent_at = instant(Math.max(...sent));
  return [{ id: ORDER, kind: "order", done: true, done_by: "sent", order: { ...order, sent_at } }, ...tasks];
}

/** Dishes that were sold this month or so but hardly in the last seven full days, the slowest first. */
function slowDishes(world: World, placeId: string) {
  // Both spans end yesterday. A dish sold within 45 days but missing from the last 7 counts as 0
  // portions, and one that has left the till's menu is dropped.
  const sold = (days: number) => dishesOf(checksOf(world, placeId, lastDays(days, tillToday(world, placeId))));
  const week = new Map(sold(7).map(({ item_id, quantity }) => [item_id, quantity]));
  const sells = new Set(tillMenu(world, placeId).items.map(({ item_id }) => item_id));
  return sold(45)
    .filter(({ item_id }) => sells.has(item_id))
    .map(({ item_id, name }) => ({ item_id, name, quantity: week.get(item_id) ?? 0 }))
    .filter(({ quantity }) => quantity <= SLOW_PORTIONS)
    .sort((a, b) => a.quantity - b.quantity);
}

export function markTask(world: World, placeId: string, taskId: string, done: boolean): void {
  // The order can be marked even when nothing is due; other ids must be in the current list.
  if (taskId !== ORDER && !tasksOf(world, placeId).some(({ id }) => id === taskId)) {
    throw new Refusal(404, "NOT_FOUND", "No such task.");
  }
  const marks = hubOf(world, placeId).done;
  if (done) marks.set(taskId, tillToday(world, placeId));
  else marks.delete(taskId);
  // Removing the mark is not enough: while the sent orders remain, tasksOf would still report the
  // task as done.
  if (!done && taskId === ORDER) stockOf(world, placeId).orders_sent.clear();
}
