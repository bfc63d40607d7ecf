/*
 * Lets a test decide where a POS operation stands and what its order looks like. setOperation
 * works at once and pins the operation through `held`, which catchUpOperations respects. setOrder
 * only prepares the order: the report stays as it was until inspect runs.
 */
import { listOf, nullable, oneOf, optional, type ReadBy, record, text, whole } from "../read";
import type { World } from "../world";
import { agreedTotal, compositionOf } from "./inspection";
import { catchUpOperations, findOperation, moveTo } from "./posOperations";
import type { StoredBooking } from "./record";

/**
 * In minor units, added to the agreed total when a mismatch is wanted but not described.
 */
const OTHER_BY = 50_000;

export const readOperationAct = record({
  operation_id: text(),
  status: oneOf(
    "queued",
    "preparing",
    "sending",
    "pending",
    "reconciling",
    "waiting",
    "succeeded",
    "failed",
    "unknown",
    "suppressed",
  ),
  last_error: optional(
    nullable(
      oneOf(
        "preflight_failed",
        "command_rejected",
        "connection_unavailable",
        "response_unavailable",
        "reconciliation_required",
        "create_outcome_unknown",
        "send_lease_expired",
      ),
    ),
  ),
  entity_id: optional(nullable(text())),
});

/** The operation stands where the test puts it and no longer moves by itself. */
export function setOperation(world: World, stored: StoredBooking, act: ReadBy<typeof readOperationAct>) {
  const operation = findOperation(stored, act.operation_id);
  // An operation that has not succeeded loses its old ids before the given one is set. For a
  // success they are kept, and moveTo makes up those still missing.
  if (act.status !== "succeeded") Object.assign(operation, { entity_id: null, task_id: null });
  if (act.entity_id !== undefined) operation.entity_id = act.entity_id;
  operation.held = true;
  operation.resolution = null;
  moveTo(operation, act.status, world.clock());
  // Has to follow moveTo, which clears last_error on success and would wipe the given one.
  operation.last_error = act.last_error ?? null;
  // The pinned operation itself is skipped here, but a cancellation that waits for it may now go
  // on, and the card's delivery status is brought up to date.
  catchUpOperations(stored, world.clock());
}

export const readCheckAct = record({
  operation_id: text(),
  state: oneOf("matched", "mismatch", "incomplete", "unavailable"),
  actual_total_minor: optional(nullable(whole())),
  composition: optional(
    nullable(
      record({
        fingerprint: optional(text()),
        items: listOf(record({ name: text(), quantity: whole(1), modifiers: listOf(text()) })),
      }),
    ),
  ),
});

/** What the next check will find in the outside POS; it may be made at once. */
export function setOrder({ card, operations }: StoredBooking, act: ReadBy<typeof readCheckAct>) {
  const operation = operations.find(({ id }) => id === act.operation_id);
  if (!operation || !card.preorder) return;
  const { state, actual_total_minor: total = null, composition = null } = act;
  // Nulls are read as "as agreed", so a bare mismatch would come out as matched. It gets another
  // total instead: 840000 agreed becomes 890000.
  const differs = state === "mismatch" && total === null && composition === null;
  operation.order = {
    readable: state === "unavailable" ? "no" : state === "incomplete" ? "in part" : "fully",
    total_minor: differs ? agreedTotal(card.preorder) + OTHER_BY : total,
    composition: composition && { ...compositionOf(composition.items), ...composition },
  };
  // Lifts the wait left by an earlier check.
  operation.next_check_at = 0;
}
