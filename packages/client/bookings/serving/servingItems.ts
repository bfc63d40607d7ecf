import type { CompositionItem, Preorder } from "../../core/api/preorders";
import { times } from "../preorder/menuMoney";

/** A plan names one by its position in the list. */
export type ServingItem = CompositionItem;

/** The dishes that a serving plan counts: those of the price proposal that changed them, else the guest's own. */
export function servingItems(preorder: Preorder | null, compositionId?: string | null): ServingItem[] {
  if (!preorder) return [];
  if (compositionId) {
    return preorder.price_proposals.find((proposal) => proposal.id === compositionId)?.composition?.items ?? [];
  }
  return preorder.items.map(({ name, quantity, modifiers }) => ({
    name,
    quantity,
    modifiers: modifiers.map((modifier) => times(modifier.name, modifier.quantity)),
  }));
}
