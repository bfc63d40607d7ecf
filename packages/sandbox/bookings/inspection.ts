/*
 * Checks the order in the POS against the pre-order and keeps the outcome as the operation's
 * report. The order is not fetched from anywhere: it is what operation.order holds. The view and
 * the check itself ask the same checkRefusal, so can_check tells what inspect would do at that
 * moment. The agreed dishes and total found here are also what new proposals start from.
 */
import { createHash } from "node:crypto";
import type { PosCheckReport, PosInspection } from "../../client/core/api/pos";
import type { CompositionItem, Preorder, PreorderComposition } from "../../client/core/api/preorders";
import { sameJson } from "../../client/core/sameJson";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import type { World } from "../world";
import type { StoredBooking, StoredOperation } from "./record";
import { changedMeanwhile, venueOf } from "./stored";

const CHECK_EVERY = 30_000;

/**
 * The hash runs over the JSON text, so the order of dishes and modifiers counts: the same dishes
 * listed differently get another fingerprint.
 */
export function compositionOf(items: CompositionItem[]): PreorderComposition {
  return { fingerprint: createHash("sha256").update(JSON.stringify(items)).digest("hex").slice(0, 16), items };
}

/** The dishes in force: the agreed ones, else those that the guest ordered. */
export function agreedComposition({ composition_agreed, items }: Preorder): PreorderComposition {
  if (composition_agreed) return composition_agreed.composition;
  return compositionOf(
    items.map(({ name, quantity, modifiers }) => ({
      name,
      quantity,
      modifiers: modifiers.map((modifier) => `${modifier.name} × ${modifier.quantity}`),
    })),
  );
}

/**
 * An agreed total of 0 stands, as only a missing one falls back to the ordered total.
 */
export function agreedTotal({ price_agreed, total_minor }: Preorder): number {
  return price_agreed?.total_minor ?? total_minor;
}

export function inspectionView(world: World, stored: StoredBooking, operation: StoredOperation): PosInspection {
  return { can_check: checkRefusal(world, stored, operation) === null, report: operation.report };
}

/**
 * The refusal is returned and not thrown, so that the view can ask without failing. next_check_at
 * starts at 0, which lets the first check through at once; after a check at 100000 the next one
 * passes from 130000 on.
 */
function checkRefusal(world: World, { card }: StoredBooking, operation: StoredOperation): Refusal | null {
  const accepted = operation.action === "create" && operation.status === "succeeded";
  if (!accepted || !venueOf(world, card.place_id).pos?.ready) {
    return changedMeanwhile("There is no order that could be checked.");
  }
  return world.clock() < operation.next_check_at ? new Refusal(429, "RATE_LIMITED", "One check in 30 seconds.") : null;
}

/** Reads the order from the outside POS and compares it with what was agreed. */
export function inspect(world: World, stored: StoredBooking, operation: StoredOperation) {
  const refusal = checkRefusal(world, stored, operation);
  if (refusal) throw refusal;
  const { preorder } = stored.card;
  if (!preorder) throw changedMeanwhile("The booking has no pre-order.");
  operation.report = report(preorder, operation.order, instant(world.clock()));
  operation.next_check_at = world.clock() + CHECK_EVERY;
}

function report(preorder: Preorder, order: StoredOperation["order"], now: string): PosCheckReport {
  const expected = agreedTotal(preorder);
  const shared = { requested_at: now, checked_at: now, expected_total_minor: expected };
  // Without a full reading the dishes are unknown, so composition_matches is null and not false. A
  // total that was read is still reported with its difference.
  if (order.readable !== "fully") {
    return {
      ...shared,
      state: order.readable === "no" ? "unavailable" : "incomplete",
      actual_total_minor: order.total_minor,
      difference_minor: order.total_minor === null ? null : order.total_minor - expected,
      composition_matches: null,
      composition: null,
      items: [],
    };
  }
  const agreed = agreedComposition(preorder);
  // A null in the stored order means "as agreed", so an untouched order gives "matched" with a
  // difference of 0.
  const composition = order.composition ?? agreed;
  const actual = order.total_minor ?? expected;
  const matches = sameJson(composition.items, agreed.items);
  // Both dishes and total must agree: 890000 found against 840000 expected is a mismatch of 50000
  // even when the dishes are the same.
  return {
    ...shared,
    state: matches && actual === expected ? "matched" : "mismatch",
    actual_total_minor: actual,
    difference_minor: actual - expected,
    composition_matches: matches,
    composition,
    items: composition.items,
  };
}
