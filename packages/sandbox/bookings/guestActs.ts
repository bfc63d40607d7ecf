/*
 * Carries out one act of the guest on a stored booking. Signals are written straight to the card,
 * while a cancellation, an answer or a dispute is handed on to the function that owns its rules.
 * Answers name no proposal: the latest one is meant, and changedMeanwhile is thrown when it no
 * longer waits.
 */
import { instant } from "../instant";
import { oneOf, record, text } from "../read";
import type { World } from "../world";
import { close } from "./changeStatus";
import { answerOffer, answerPrice, answerServing } from "./proposals";
import type { StoredBooking } from "./record";
import { changedMeanwhile } from "./stored";
import { disputeNoShow } from "./visits";

export const readGuestAct = record({
  booking_id: text(),
  action: oneOf(
    "cancel",
    "approach",
    "coming",
    "accept_price",
    "decline_price",
    "accept_serving",
    "decline_serving",
    "accept_offer",
    "decline_offer",
    "dispute",
  ),
});
type GuestAction = ReturnType<typeof readGuestAct>["action"];

/** What the guest does in the guest application. */
export function guestActs(world: World, stored: StoredBooking, action: GuestAction) {
  const { card } = stored;
  switch (action) {
    case "cancel":
      if (card.status !== "pending" && card.status !== "confirmed") throw changedMeanwhile(`It is ${card.status}.`);
      return close(world, stored, "cancelled");
    case "approach":
      // The spread keeps the other signal, so a guest can be both coming and approaching.
      card.guest_signals = { ...card.guest_signals, approaching_at: instant(world.clock()) };
      return;
    case "coming":
      card.guest_signals = { ...card.guest_signals, reminder: "coming" };
      return;
    case "accept_price":
    case "decline_price": {
      const proposal = card.preorder?.price_proposals.at(-1);
      if (proposal?.status !== "pending") throw changedMeanwhile("No price waits for an answer.");
      // answerPrice also serves callers that name a proposal and the dishes they saw. Here both
      // are taken from the latest proposal itself, so its id and fingerprint tests hold and only
      // the state of the booking can still refuse the answer.
      return answerPrice(world, stored, {
        proposal_id: proposal.id,
        decision: action === "accept_price" ? "accepted" : "declined",
        composition_fingerprint: proposal.composition?.fingerprint,
      });
    }
    case "accept_serving":
    case "decline_serving":
      return answerServing(world, stored, action === "accept_serving");
    case "accept_offer":
    case "decline_offer":
      return answerOffer(stored, action === "accept_offer");
    case "dispute":
      return disputeNoShow(world, stored);
  }
}
