/*
 * Prices ingredients from booked documents and turns recipes into amounts and costs. Uses are
 * grouped by ingredient before they are rounded and valued, and the cost of a recipe is the sum of
 * those values.
 */
import type { TillRecipeLine } from "../../../client/core/api/ownTill/tillCatalogue";
import { groupBy, sum } from "../../sums";
import type { Stock, StoredItem, Use } from "./records";

/** Tiyn for one unit, by ingredient. */
export type Prices = Map<string, number>;

/**
 * The price is for a whole unit and the amount in thousandths: 1500 at 440,000 is worth 660,000.
 * An absent price counts as 0.
 */
export const worth = (milli: number, price: number | null | undefined) => Math.round((milli * (price ?? 0)) / 1000);

/** An ingredient costs what was paid for it in the last receipt that stands; at first, what another place sent it for. */
export function pricesOf({ docs, moves }: Stock): Prices {
  const posted = new Set(docs.filter(({ status }) => status === "posted").map(({ id }) => id));
  const byId = new Map(docs.map((doc) => [doc.id, doc]));
  const prices: Prices = new Map();
  for (const { source, doc_id, item_id, quantity_milli, value_minor } of moves) {
    if (!posted.has(doc_id)) continue;
    // Later transfers don't replace a price already found. A value of 390,000 for 750 thousandths
    // gives 520,000 a unit.
    if (source === "transfer" && quantity_milli > 0 && value_minor > 0 && !prices.has(item_id)) {
      prices.set(item_id, Math.round((value_minor * 1000) / quantity_milli));
    }
    if (source !== "receipt") continue;
    const price = byId.get(doc_id)?.lines.find((line) => line.item_id === item_id)?.price_minor;
    // Moves run in booking order, so a later receipt overwrites an earlier price, whatever the
    // dates on the documents. A price of 0 changes nothing.
    if (price) prices.set(item_id, price);
  }
  return prices;
}

/** The ingredients that the lines take, losses included, with semi-finished items broken down. */
export function usesOf(items: StoredItem[], lines: TillRecipeLine[], prices: Prices): Use[] {
  return [...groupBy(gross(items, lines, 1), ({ item_id }) => item_id)].map(([item_id, parts]) => {
    const quantity_milli = Math.round(sum(parts, (part) => part.milli));
    return { item_id, quantity_milli, value_minor: worth(quantity_milli, prices.get(item_id)) };
  });
}

function gross(items: StoredItem[], lines: TillRecipeLine[], runs: number): { item_id: string; milli: number }[] {
  return lines.flatMap(({ item_id, net_milli, loss_bp }) => {
    // Net is what remains after the loss: 220 net at 1500 basis points takes about 258.8 gross.
    // The loss must stay below 10,000.
    const milli = (runs * net_milli * 10_000) / (10_000 - loss_bp);
    const item = items.find(({ id }) => id === item_id);
    // The amount over the yield gives the runs of the inner recipe: 160 of a dough that yields
    // 1500 is about 0.107 runs. The recursion ends only if no semi-finished item contains itself.
    return item?.yield_milli ? gross(items, item.lines, milli / item.yield_milli) : { item_id, milli };
  });
}

export function recipeCost(items: StoredItem[], lines: TillRecipeLine[], prices: Prices) {
  const uses = usesOf(items, lines, prices);
  // These add 0 to the cost, so the caller has to be told that the sum is incomplete.
  const unpriced = uses.map(({ item_id }) => item_id).filter((id) => !prices.has(id));
  return { cost_minor: sum(uses, (use) => use.value_minor), unpriced };
}
