/*
 * Checks that cards and reports built from the same test cabinet tell the same numbers. The first
 * test compares a dish and a waiter with their report rows and sums up the parts of their cards;
 * the second follows the stock need through the tab, the order and the product cards.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { DishCard, ProductCard, StaffCard } from "../../../client/core/api/reports/itemCards";
import type { DishesReport, WaitersReport } from "../../../client/core/api/reports/salesAnalytics";
import type { StockAnswer, StockOrder } from "../../../client/core/api/reports/stockAnalytics";
import { sum } from "../../sums";
import { testCabinet } from "../../till/testCabinet";

const A = "/../analytics";

test("a dish's and a waiter's card agree with their reports, and their bars add up", async () => {
  const { get } = testCabinet();
  // Once with the default period, once with a named span.
  for (const period of ["", "?from=2026-03-11&to=2026-03-17"]) {
    const [dish] = (await get<DishesReport>(`${A}/sales/reports/dishes${period}`)).dishes ?? [];
    assert.ok(dish);
    const { item_id, ...figures } = dish;
    const card = await get<DishCard>(`${A}/sales/dishes/${item_id}${period}`);
    // Laying the report's figures over the card must change nothing; the card may hold more fields
    // than the report.
    assert.deepEqual({ ...card, ...figures }, card);
    // A missing part counts as an empty list and sums to 0, so it fails for a dish that was sold.
    for (const parts of [card.chart?.points, card.hours?.hours, card.sellers?.lines]) {
      assert.equal(
        sum<{ quantity?: number }>(parts ?? [], ({ quantity }) => quantity ?? 0),
        dish.quantity,
      );
    }

    const waiter = (await get<WaitersReport>(`${A}/sales/reports/waiters${period}`)).waiters?.find(({ name }) => name);
    const staff = await get<StaffCard>(`${A}/sales/staff/${waiter?.staff_id}${period}`);
    for (const parts of [staff.chart?.points, staff.shifts]) {
      assert.equal(
        sum<{ revenue_minor: number | null }>(parts ?? [], (part) => part.revenue_minor ?? 0),
        waiter?.revenue_minor,
      );
    }
  }
});

test("the stock tab, the order and a product's card tell the same need", async () => {
  const { get } = testCabinet();
  const stock = await get<StockAnswer>(`${A}/stock`);
  // The tab names no number of days, yet its amount must equal this order for seven.
  const order = await get<StockOrder>(`${A}/stock/order?days=7&lang=ru`);
  const lines = order.suppliers.flatMap((group) => group.lines);
  assert.equal(
    stock.order?.amount_minor,
    sum(lines, (line) => line.amount_minor ?? 0),
  );
  // Sorted because the order is grouped by supplier and the tab is not.
  assert.deepEqual(lines.map(({ name }) => name).sort(), stock.low.map(({ name }) => name).sort());
  for (const { item_id, quantity_milli } of lines) {
    const card = await get<ProductCard>(`${A}/stock/products/${item_id}`);
    assert.equal(card.order?.quantity_milli, quantity_milli);
    // The daily need is the usage spread over 14 days: 2800 used gives 200 a day.
    assert.equal(Math.round(sum(card.usage, (day) => day.used_milli ?? 0) / 14), card.product?.per_day_milli);
  }
});
