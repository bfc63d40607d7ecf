/*
 * Keeps the POS operations of a booking: adds them, moves them on and lets staff recheck or
 * resolve those that are stuck. No timer runs; catchUpOperations works out from moved_at and the
 * given time which steps are due, so it has to be called before statuses are read. `held` takes an
 * operation out of this movement. The card's delivery_status is derived from the last operation,
 * so a change of status must be followed by showDelivery, directly or through catchUpOperations.
 */
import { randomUUID } from "node:crypto";
import type { PosOperation, PosOperations, PosResolutionRequest } from "../../client/core/api/pos";
import type { Preorder } from "../../client/core/api/preorders";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { nullable, oneOf, record, text } from "../read";
import { found } from "../refusals";
import { createOnce } from "../repeats";
import type { World } from "../world";
import type { BookingPos, StoredBooking, StoredOperation } from "./record";
import { changedMeanwhile, venueOf } from "./stored";

/**
 * Milliseconds that the simulated POS spends in each status.
 */
const STEP = 3000;
const RECHECK_EVERY = 30_000;
/**
 * Statuses without an entry do not move with time: the final ones, "unknown", and "waiting", which
 * depends on another operation.
 */
const NEXT: Partial<Record<PosOperation["status"], PosOperation["status"]>> = {
  queued: "sending",
  preparing: "sending",
  sending: "succeeded",
  pending: "succeeded",
  reconciling: "succeeded",
};

/**
 * A cancellation starts as "waiting", because it can go out only once the fate of the create
 * operation is known.
 */
export function addOperation(stored: StoredBooking, action: PosOperation["action"], pos: BookingPos, now: number) {
  stored.operations.push({
    id: randomUUID(),
    action,
    provider: pos.provider,
    status: action === "create" ? "queued" : "waiting",
    resolution: null,
    last_error: null,
    entity_id: null,
    task_id: null,
    moved_at: now,
    held: false,
    rechecked_at: null,
    resolved_with: null,
    order: { readable: "fully", total_minor: null, composition: null },
    next_check_at: 0,
    report: null,
  });
  showDelivery(stored);
}

/** A booking that ends takes its order out of the outside POS again. */
export function cancelOrder(world: World, stored: StoredBooking) {
  const { pos } = venueOf(world, stored.card.place_id);
  if (pos && stored.operations.some(({ action }) => action === "create")) {
    addOperation(stored, "cancel", pos, world.clock());
  }
}

/**
 * Only success clears the error and fills in ids. Ids that are already there stay, so the order
 * keeps its identity through a recheck.
 */
export function moveTo(operation: StoredOperation, status: PosOperation["status"], now: number) {
  operation.status = status;
  operation.moved_at = now;
  if (status !== "succeeded") return;
  operation.last_error = null;
  operation.entity_id ??= randomUUID();
  operation.task_id ??= randomUUID();
}

/** The steps that the outside POS has taken by now, each at its own time. */
export function catchUpOperations(stored: StoredBooking, now: number) {
  const create = stored.operations.find(({ action }) => action === "create");
  // A create stands before its cancellation in the list, so it has already caught up when the
  // cancellation looks at it.
  for (const operation of stored.operations) {
    if (operation.held) continue;
    if (operation.status === "waiting" && create) leaveWaiting(operation, create);
    // Each step is dated from the one before and not from now, so a late call gives the same times
    // as frequent ones. Queued at 0 and asked at 7000, an operation was sending at 3000 and
    // succeeded at 6000.
    for (let next = NEXT[operation.status]; next && operation.moved_at + STEP <= now; next = NEXT[operation.status]) {
      moveTo(operation, next, operation.moved_at + STEP);
    }
  }
  showDelivery(stored);
}

function leaveWaiting(cancel: StoredOperation, create: StoredOperation) {
  // The cancellation goes on from the later of the two moments. Asked for at 10000 with the create
  // succeeding at 12000, it is queued at 12000 and succeeds at 18000.
  const since = Math.max(cancel.moved_at, create.moved_at);
  // While the outcome of the create is unknown, the cancellation stays waiting and shows why; the
  // error goes when the create moves on.
  cancel.last_error = create.status === "unknown" ? "create_outcome_unknown" : null;
  if (create.status === "succeeded") moveTo(cancel, "queued", since);
  // No order came into being, so there is nothing to cancel, and the suppressed cancellation shows
  // as "cancelled".
  if (create.status === "failed" || create.status === "suppressed") moveTo(cancel, "suppressed", since);
}

export function showDelivery({ card, operations }: StoredBooking) {
  const last = operations.at(-1);
  if (card.preorder && last) card.preorder.delivery_status = deliveryOf(last);
}

function deliveryOf({ action, status }: StoredOperation): Preorder["delivery_status"] {
  const create = action === "create";
  switch (status) {
    case "queued":
      return create ? "queued" : "cancellation_pending";
    case "succeeded":
      return create ? "sent" : "cancelled";
    case "failed":
      return create ? "failed" : "cancellation_failed";
    case "unknown":
      return create ? "unknown" : "cancellation_unknown";
    case "suppressed":
      return "cancelled";
    // The statuses still under way end here: preparing, sending, pending, reconciling and waiting.
    default:
      return create ? "sending" : "cancellation_pending";
  }
}

export function operationsView(world: World, stored: StoredBooking): PosOperations {
  const { pos } = venueOf(world, stored.card.place_id);
  return { items: stored.operations.map((operation) => operationView(operation, pos, world.clock())) };
}

function operationView(operation: StoredOperation, pos: BookingPos | null, now: number): PosOperation {
  const { id, action, provider, status, resolution, last_error, entity_id, task_id } = operation;
  const blocked_reason = recheckRefusal(operation, pos, now);
  return {
    ...{ id, action, provider, status, resolution, last_error, entity_id, task_id },
    blocked_reason,
    can_recheck: blocked_reason === null,
    can_resolve: !resolution && (status === "unknown" || status === "failed"),
  };
}

/**
 * The first reason that applies wins, and null means that a recheck is allowed. Only an "unknown"
 * operation without a resolution gets past the first two tests. The provider noted when the
 * operation was added must still be the venue's, and at least one id is needed to look the order
 * up by.
 */
function recheckRefusal(operation: StoredOperation, pos: BookingPos | null, now: number) {
  const { status, resolution, entity_id, task_id, rechecked_at } = operation;
  if (resolution || status === "succeeded" || status === "failed" || status === "suppressed") return "resolved";
  if (status !== "unknown") return "in_progress";
  if (pos?.provider !== operation.provider || !pos.ready) return "connection_changed";
  if (!entity_id && !task_id) return "no_identity";
  return rechecked_at !== null && now < rechecked_at + RECHECK_EVERY ? "cooldown" : null;
}

export function findOperation(stored: StoredBooking, operationId: string): StoredOperation {
  return found(stored.operations, operationId, "operation");
}

export function recheck(world: World, stored: StoredBooking, operation: StoredOperation) {
  const refusal = recheckRefusal(operation, venueOf(world, stored.card.place_id).pos, world.clock());
  if (refusal) throw changedMeanwhile(`No recheck now: ${refusal}`);
  // Without this a pinned operation would stay in "reconciling"; released, it succeeds after one
  // step.
  operation.held = false;
  operation.rechecked_at = world.clock();
  moveTo(operation, "reconciling", world.clock());
  showDelivery(stored);
}

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
export const readResolution = record({
  expected_status: oneOf("unknown", "failed"),
  outcome: oneOf("succeeded", "failed"),
  entity_id: nullable(text(36, 36)),
  note: text(1000, 10),
  verified_in_pos: oneOf(true),
  request_id: text(36, 36),
});

export function resolve(
  world: World,
  stored: StoredBooking,
  operation: StoredOperation,
  request: PosResolutionRequest,
  actorId: string,
) {
  createOnce(world, request.request_id, { ...request, operation_id: operation.id }, () => {
    const { outcome, entity_id, expected_status, note } = request;
    // A success must name its order by a UUID. A failure may leave it null, but an id that is
    // given must still be well formed.
    if (entity_id === null ? outcome === "succeeded" : !UUID.test(entity_id)) {
      throw new Refusal(422, "VALIDATION_ERROR", "Which order is it?", [{ type: "uuid", location: ["entity_id"] }]);
    }
    if (operation.resolution || operation.status !== expected_status) {
      throw changedMeanwhile("The operation has moved on.");
    }
    // Once an id is known, only that one is accepted; null is refused too.
    if (operation.entity_id && entity_id !== operation.entity_id) throw changedMeanwhile("It is another order.");
    operation.entity_id = entity_id;
    operation.resolution = { outcome, created_at: instant(world.clock()), actor_id: actorId, note };
    operation.held = true;
    // Set directly and not through moveTo, which on success would clear last_error and make up a
    // task_id.
    operation.status = outcome;
    operation.moved_at = world.clock();
    // Lets a waiting cancellation act on the outcome: it is queued after a success and suppressed
    // after a failure.
    catchUpOperations(stored, world.clock());
  });
}
