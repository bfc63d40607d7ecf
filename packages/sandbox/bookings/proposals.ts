/*
 * Runs three negotiations about a booking's order: when it is served, a new price after a check of
 * the POS, and a price offer for a catalogue order. Each proposal is appended to its list and only
 * the last entry can be answered. Whoever proposes names the entry they saw last, and an outdated
 * view is refused. Acceptance writes the agreed fields, which later proposals and checks take as
 * their starting point. The first two are linked: accepting new dishes ends the serving plan.
 */
import type {
  CatalogPriceOfferBody,
  Preorder,
  PriceAnswerBody,
  PriceProposalBody,
  ServingProposalBody,
} from "../../client/core/api/preorders";
import { MINUTE } from "../almaty";
import { instant } from "../instant";
import { flag, listOf, nullable, oneOf, optional, record, text, whole } from "../read";
import { invalid } from "../refusals";
import { createOnce } from "../repeats";
import type { World } from "../world";
import { agreedComposition, agreedTotal } from "./inspection";
import { findOperation } from "./posOperations";
import type { StoredBooking } from "./record";
import { changedMeanwhile } from "./stored";
import { visitStart } from "./visitStart";

const CHECK_IS_FRESH_FOR = 5 * MINUTE;

/** Until the visit begins, a confirmed pre-order may be agreed on anew. */
function openPreorder(world: World, { card }: StoredBooking): Preorder {
  // A visit that starts exactly now has already begun.
  if (!card.preorder || card.status !== "confirmed" || visitStart(card) <= world.clock()) {
    throw changedMeanwhile("Only a confirmed pre-order before its visit can be agreed on.");
  }
  return card.preorder;
}

/**
 * Called before a new proposal is pushed, so that at most one is pending. Answered ones keep their
 * status.
 */
function supersedePending(proposals: { status: string }[]) {
  for (const proposal of proposals) if (proposal.status === "pending") proposal.status = "superseded";
}

const offset = oneOf(0, 15, 30, 60);
export const readServingProposal = record({
  composition_proposal_id: optional(text()),
  proposal_id: text(36, 36),
  expected_proposal_id: nullable(text()),
  replaces_proposal_id: nullable(text()),
  offset_minutes: offset,
  courses: listOf(
    record({ offset_minutes: offset, item_indices: listOf(whole()), item_quantities: optional(listOf(whole(1))) }),
  ),
});

export function proposeServing(world: World, stored: StoredBooking, body: ServingProposalBody) {
  createOnce(world, body.proposal_id, { ...body, booking_id: stored.card.id }, () => {
    const preorder = openPreorder(world, stored);
    // All three ids must be as the proposer saw them: the last proposal, the serving plan in force
    // and the agreed dishes. The first two say "none" with null, the third by being left out.
    const seen =
      (preorder.serving_proposals.at(-1)?.id ?? null) === body.expected_proposal_id &&
      (preorder.serving_agreed?.id ?? null) === body.replaces_proposal_id &&
      preorder.composition_agreed?.id === body.composition_proposal_id;
    if (!seen) throw changedMeanwhile("There is a newer agreement.");

    const quantities = agreedComposition(preorder).items.map(({ quantity }) => quantity);
    // Without courses there is nothing to count, and serving_at alone carries the time.
    if (body.courses.length > 0 && !servesEverything(quantities, body.courses)) throw invalid("courses");

    // Offsets count from the start of the visit and not from now: 30 for a visit at 19:00 means
    // 19:30.
    const at = (minutes: number) => instant(visitStart(stored.card) + minutes * MINUTE);
    supersedePending(preorder.serving_proposals);
    preorder.serving_proposals.push({
      id: body.proposal_id,
      status: "pending",
      serving_at: at(body.offset_minutes),
      courses: body.courses.map(({ offset_minutes, ...dishes }) => ({ serving_at: at(offset_minutes), ...dishes })),
      replaces_proposal_id: body.replaces_proposal_id,
      composition_proposal_id: body.composition_proposal_id ?? null,
    });
  });
}

/**
 * Takes the portions of each course off the ordered ones; the plan is complete when exactly zero
 * is left of each dish. For [2, 1], a course with one of dish 0 and another with one of each leave
 * [0, 0]. Without item_quantities a course takes the whole quantity, so naming a dish in two such
 * courses goes below zero and fails. An index outside the list gives NaN, which never equals zero.
 */
function servesEverything(quantities: number[], courses: ServingProposalBody["courses"]): boolean {
  const left = [...quantities];
  for (const { item_indices, item_quantities } of courses) {
    for (const [position, index] of item_indices.entries()) {
      left[index] =
        (left[index] ?? Number.NaN) - (item_quantities ? (item_quantities[position] ?? 0) : (quantities[index] ?? 0));
    }
  }
  return left.every((portions) => portions === 0);
}

export function answerServing(world: World, stored: StoredBooking, accepted: boolean) {
  const preorder = openPreorder(world, stored);
  const proposal = preorder.serving_proposals.at(-1);
  if (proposal?.status !== "pending") throw changedMeanwhile("No serving time waits for an answer.");
  proposal.status = accepted ? "accepted" : "declined";
  // The agreement is a copy, so it stands apart from the entry in the list.
  if (accepted) preorder.serving_agreed = { ...proposal };
}

export const readPriceProposal = record({
  include_composition: flag,
  proposal_id: text(36, 36),
  expected_proposal_id: nullable(text()),
  expected_status: nullable(oneOf("pending", "accepted", "declined", "superseded")),
  operation_id: text(),
  inspection_checked_at: text(),
  reason: text(500, 5),
});

export function proposePrice(world: World, stored: StoredBooking, body: PriceProposalBody) {
  createOnce(world, body.proposal_id, { ...body, booking_id: stored.card.id }, () => {
    const preorder = openPreorder(world, stored);
    const latest = preorder.price_proposals.at(-1);
    // The status is compared as well as the id, since an answer given in the meantime changes only
    // the status.
    if ((latest?.id ?? null) !== body.expected_proposal_id || (latest?.status ?? null) !== body.expected_status) {
      throw changedMeanwhile("There is a newer proposal.");
    }
    const { report } = findOperation(stored, body.operation_id);
    const total = report?.actual_total_minor ?? null;
    // The price must rest on the very check that the proposer saw, requested at most five minutes
    // ago. If that check did not find the agreed dishes, the proposal passes only with
    // include_composition, so a price for other dishes is not put forward as a mere price change.
    const usable =
      report?.checked_at === body.inspection_checked_at &&
      world.clock() <= Date.parse(report.requested_at) + CHECK_IS_FRESH_FOR &&
      (report.composition_matches || body.include_composition);
    if (!usable || total === null) throw changedMeanwhile("This needs a fresh and full check of the outside POS.");

    supersedePending(preorder.price_proposals);
    preorder.price_proposals.push({
      id: body.proposal_id,
      status: "pending",
      total_minor: total,
      previous_total_minor: agreedTotal(preorder),
      composition: body.include_composition ? (report.composition ?? null) : null,
      reason: body.reason,
      proposed_at: instant(world.clock()),
    });
  });
}

export const readPriceAnswer = record({
  proposal_id: text(),
  decision: oneOf("accepted", "declined"),
  composition_fingerprint: optional(text()),
});

export function answerPrice(world: World, stored: StoredBooking, body: PriceAnswerBody) {
  const preorder = openPreorder(world, stored);
  const proposal = preorder.price_proposals.at(-1);
  if (proposal?.id !== body.proposal_id) throw changedMeanwhile("There is a newer proposal.");
  // The same answer sent twice does nothing the second time. This has to come before the next
  // test, which would refuse it; the opposite answer is refused there.
  if (proposal.status === body.decision) return;
  if (proposal.status !== "pending") throw changedMeanwhile("The proposal has been answered.");
  const { composition } = proposal;
  // Accepting needs the fingerprint of the proposed dishes, or none at all for a proposal about
  // the price alone. Declining needs no match.
  if (body.decision === "accepted" && composition?.fingerprint !== body.composition_fingerprint) {
    throw changedMeanwhile("The guest saw other dishes.");
  }
  proposal.status = body.decision;
  if (body.decision === "declined") return;
  preorder.price_agreed = { total_minor: proposal.total_minor };
  // A change of price alone leaves the agreed dishes and the serving plan in force.
  if (!composition) return;
  // A serving plan counts dishes by their place in the list, so it ends with the list.
  preorder.composition_agreed = { id: proposal.id, composition };
  preorder.serving_agreed = null;
  supersedePending(preorder.serving_proposals);
}

export const readPriceOffer = record({
  offer_id: text(36, 36),
  amount_minor: whole(100),
  reason: oneOf("prices_changed", "other"),
  expected_offer_id: nullable(text()),
});

/**
 * Unlike the other proposals, an offer can be made while the booking is still pending, and the
 * start of the visit is not looked at.
 */
export function offerPrice(world: World, { card }: StoredBooking, body: CatalogPriceOfferBody) {
  createOnce(world, body.offer_id, { ...body, booking_id: card.id }, () => {
    const preorder = card.catalog_preorder;
    if (!preorder || (card.status !== "pending" && card.status !== "confirmed")) {
      throw changedMeanwhile("The order is closed.");
    }
    if ((preorder.price_offers.at(-1)?.id ?? null) !== body.expected_offer_id) {
      throw changedMeanwhile("There is a newer offer.");
    }
    // The price in force is the agreed total, else the ordered one; offering the same amount again
    // would change nothing.
    if (body.amount_minor === (preorder.agreed_total_minor ?? preorder.total_minor)) throw invalid("amount_minor");
    // An offer knows no "superseded": the one that is replaced can no longer be accepted.
    for (const offer of preorder.price_offers) if (offer.status === "pending") offer.status = "declined";
    const { offer_id: id, amount_minor, reason } = body;
    preorder.price_offers.push({ id, amount_minor, reason, status: "pending" });
  });
}

export function answerOffer({ card }: StoredBooking, accepted: boolean) {
  const preorder = card.catalog_preorder;
  const offer = preorder?.price_offers.at(-1);
  if (!preorder || offer?.status !== "pending") throw changedMeanwhile("No offer waits for an answer.");
  offer.status = accepted ? "accepted" : "declined";
  // From now on this is the price that the next offer must differ from. A declined offer leaves
  // the earlier one standing.
  if (accepted) preorder.agreed_total_minor = offer.amount_minor;
}
