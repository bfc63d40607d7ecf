/*
 * Works out what a place has on hand and how it got there. Sales leave no stored moves here: each
 * call reads the order history afresh and combines it with the moves that documents booked.
 * Balances and the list of moves both charge sales to the first warehouse, so the two views agree
 * as long as that warehouse stays first.
 */
import type { TillStockMove } from "../../../client/core/api/ownTill/tillStock";
import { instant } from "../../instant";
import type { World } from "../../world";
import { ALL_DAYS, ordersOf, type Span } from "../history/historyOf";
import type { Order } from "../history/records";
import type { Stock } from "./records";

/** What an order took from the main warehouse, in thousandths and tiyn above zero. */
function takenBy({ id, lines, cancels, closed_at }: Order) {
  // Cancelled lines use up ingredients as sold ones do, but carry their own time and source.
  const served = [
    ...lines.map((line) => ({ line, at: closed_at, source: "sale" as const })),
    ...cancels.map(({ line, at }) => ({ line, at, source: "cancel" as const })),
  ];
  // The index runs on from lines into cancels: with two lines, the first cancel ends in ":2".
  return served.map((each, index) => ({ ...each, id: `${id}:${index}` }));
}

/** Thousandths that the orders used up, by ingredient. */
export function usedBy(orders: Order[]): Map<string, number> {
  const used = new Map<string, number>();
  for (const { lines, cancels } of orders) {
    for (const { uses, quantity } of [...lines, ...cancels.map(({ line }) => line)]) {
      // A use is per single dish, so 150 thousandths in a line of 2 adds 300.
      for (const use of uses) used.set(use.item_id, (used.get(use.item_id) ?? 0) + use.quantity_milli * quantity);
    }
  }
  return used;
}

export const usageOf = (world: World, placeId: string, span: Span) => usedBy(ordersOf(world, placeId, span));

/** Thousandths on hand: by item, then by warehouse. */
export function balancesOf(world: World, placeId: string, stock: Stock): Map<string, Map<string, number>> {
  const balances = new Map(stock.items.map(({ id }) => [id, new Map<string, number>()]));
  const add = (itemId: string, warehouseId: string, milli: number) => {
    const held = balances.get(itemId);
    // An item missing from the stock has no map, so its moves are skipped. Balances may go below
    // zero.
    held?.set(warehouseId, (held.get(warehouseId) ?? 0) + milli);
  };
  for (const move of stock.moves) add(move.item_id, move.warehouse_id, move.quantity_milli);
  for (const [itemId, milli] of usageOf(world, placeId, ALL_DAYS)) add(itemId, stock.warehouses[0].id, -milli);
  return balances;
}

/** Every move of an item, newest first. */
export function movesOf(world: World, placeId: string, stock: Stock, itemId: string): TillStockMove[] {
  const ofSales = ordersOf(world, placeId, ALL_DAYS)
    .flatMap(takenBy)
    .flatMap(({ id, at, source, line }): TillStockMove[] => {
      const use = line.uses.find(({ item_id }) => item_id === itemId);
      if (!use) return [];
      const where = { warehouse_id: stock.warehouses[0].id, doc_kind: null, doc_number: null };
      const out = {
        quantity_milli: -use.quantity_milli * line.quantity,
        value_minor: -use.value_minor * line.quantity,
      };
      return [{ id, created_at: instant(at), source, ...where, ...out }];
    });
  const ofDocs = stock.moves.filter(({ item_id }) => item_id === itemId);
  // The sort is stable, so reversing first puts the later of two moves with equal times on top.
  return [...ofSales, ...ofDocs].reverse().sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at));
}
