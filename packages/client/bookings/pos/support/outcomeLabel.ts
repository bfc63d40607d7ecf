/*
 * Picks the words for the outcome of an operation in the outside POS.
 */
import type { PosOperation, PosResolutionRequest } from "../../../core/api/pos";
import type { PosOperationsTexts } from "../../../core/copy/posOperationsCopy";

export function outcomeLabel(
  action: PosOperation["action"],
  outcome: PosResolutionRequest["outcome"],
  copy: PosOperationsTexts,
): string {
  // Creating an order has its own pair of texts.
  if (action === "create") return outcome === "succeeded" ? copy.outcomeCreated : copy.outcomeNotCreated;
  // Any action other than "create" is worded as a cancellation.
  return outcome === "succeeded" ? copy.outcomeCancelled : copy.outcomeNotCancelled;
}
