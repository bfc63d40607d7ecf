/*
 * Draws one claim as a card: the venue, the applicant with contacts and proof, the status and any
 * notes, then the parent's children, then the decision controls. The controls appear only while
 * the claim is pending, is not marked as decided and the account passes the low level for claims.
 */
import type { ReactNode } from "react";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { formatMoment } from "../formats";
import { Body, Card, Heading, Lines } from "../kit";
import { allows } from "../levels";
import { useManage } from "../manageContext";
import { ClaimDecisions, type ClaimDecisionsProps } from "./ClaimDecisions";

type ClaimCardProps = ClaimDecisionsProps & {
  /** Approved here, though the list does not say so yet. */
  decided: boolean;
  /**
   * Drawn between the details and the decisions. ClaimsSection puts the one-time link of an
   * approved claim here.
   */
  children: ReactNode;
};

/**
 * Whatever is left after the card's own two props is what ClaimDecisions takes, so it is handed on
 * unchanged.
 */
export function ClaimCard({ decided, children, ...decisions }: ClaimCardProps) {
  const { copy, locale, groups } = useManage();
  const { claim } = decisions;
  // May be missing, and may come without a link, so the link is tested separately from the
  // address.
  const { new_place: newPlace } = claim;
  return (
    <Card testID={`manage-claim-${claim.id}`}>
      <Lines>
        <Heading>{claim.place_name}</Heading>
        {newPlace ? <Body>{copy.claimNewPlace(newPlace.address)}</Body> : null}
        {newPlace?.link ? <Body selectable>{copy.claimLink(newPlace.link)}</Body> : null}
        <Body>{copy.claimApplicant(claim.applicant_name, labelOf(copy.claimRoles, claim.applicant_role))}</Body>
        <Body selectable>{copy.claimContacts(claim.applicant_phone, claim.applicant_email)}</Body>
        {claim.documents_note ? <Body muted>{copy.claimProof(claim.documents_note)}</Body> : null}
        <Body muted>{dotted(labelOf(copy.claimStatuses, claim.status), formatMoment(claim.created_at, locale))}</Body>
        {claim.admin_notes ? <Body muted>{claim.admin_notes}</Body> : null}
      </Lines>
      {children}
      {claim.status === "pending" && !decided && allows(groups.claims, "low") ? (
        <ClaimDecisions {...decisions} />
      ) : null}
    </Card>
  );
}
