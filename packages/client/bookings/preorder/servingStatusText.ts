import type { Preorder, ServingProposal } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { servingAgreementCopy } from "../serving/servingCopy";

/** Where a proposal stands. What the guest once accepted may since have been replaced, or lost its dishes. */
export function servingStatusText(proposal: ServingProposal, preorder: Preorder, closed: boolean, locale: Locale) {
  const copy = servingAgreementCopy[locale];
  const { composition_agreed: dishes, serving_agreed: agreed } = preorder;
  if (proposal.status === "accepted") {
    const otherDishes = (proposal.composition_proposal_id ?? null) !== (dishes?.id ?? null);
    if (otherDishes || (agreed && agreed.id !== proposal.id)) return copy.previous;
  }
  return closed && proposal.status === "pending" ? copy.closedUnanswered : (copy[proposal.status] ?? proposal.status);
}
