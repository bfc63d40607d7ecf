/*
 * Lists claims by status and holds the invite links that approvals return until each is dismissed.
 * A link is drawn inside its claim's card when the loaded list has that claim, and above the list
 * when it does not, so it stays in view when the filter changes. While a link is taken in, the
 * list is marked stale instead of renewed; the renewal follows when the panel is done.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageClaim, ManageClaimApproval } from "../../core/api/console";
import { useDoubt } from "../../core/cache/useDoubt";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { type HeldLink, OnceLink } from "../actions/OnceLink";
import { Chips, Heading, styles } from "../kit";
import { byId, CardList } from "../lists/CardList";
import { useManageRead } from "../lists/useManageRead";
import { listClaims } from "../manageClient";
import { manageKey, useLive, useManage, useRenew } from "../manageContext";
import { ClaimCard } from "./ClaimCard";

/**
 * The claimId ties a link to its card and is the React key of its panel.
 */
type ClaimLink = HeldLink & { claimId: string };

/** Venues that ask to join. The tab holds their one-time links: an approved claim may leave the list at any read. */
export function ClaimsSection() {
  const { adminId, copy } = useManage();
  const live = useLive();
  const renew = useRenew();
  const { doubt: markStale } = useDoubt(manageKey(adminId, "claims"));
  const [filter, setFilter] = useState<ManageClaim["status"]>("pending");
  const [links, setLinks] = useState<ClaimLink[]>([]);
  const [news, announce] = useAnnouncement();
  const read = useManageRead(["claims", filter], (token, csrf) => listClaims(token, csrf, filter));

  const approved = (claimId: string, { manager, applicant_name, manager_invite: invite }: ManageClaimApproval) => {
    renew("managers");
    // With no invite there is nothing to hold, so the claims are renewed straight away. The same
    // path is taken when live() is false, and the link is then not stored.
    if (!invite || !live()) return renew("claims");
    // The applicant's name stands in when the reply has no manager name.
    setLinks((held) => [...held, { claimId, name: manager?.name ?? applicant_name, invite }]);
    markStale();
  };
  const panel = (link: ClaimLink) => (
    <OnceLink
      key={link.claimId}
      link={link}
      onDone={() => {
        // Compared by identity, so only this link goes and the others stay held. The announcement
        // and the renewal that were put off at approval follow here.
        setLinks((held) => held.filter((other) => other !== link));
        announce(copy.claimApproved);
        renew("claims");
      }}
    />
  );
  // Empty until the read succeeds, so every held link is drawn above the list while it loads or
  // after it fails. The cards test isSuccess too, which keeps a panel from being drawn twice.
  const listed = (read.isSuccess && read.data.items) || [];

  return (
    <View style={styles.section}>
      <Heading level={2}>{copy.claimsTitle}</Heading>
      <Chips label={copy.claimsTitle} value={filter} options={copy.claimFilters} onChange={setFilter} />
      <Announcement news={news} />
      {links.filter(({ claimId }) => !listed.some(({ id }) => id === claimId)).map(panel)}
      <CardList key={filter} read={read} idOf={byId} empty={copy.claimsEmpty}>
        {(claim) => {
          // A held link proves that the claim was approved here, so it also hides the decision
          // controls while the list still says "pending".
          const link = links.find(({ claimId }) => claimId === claim.id);
          return (
            <ClaimCard claim={claim} decided={link !== undefined} announce={announce} onApproved={approved}>
              {link && read.isSuccess ? panel(link) : null}
            </ClaimCard>
          );
        }}
      </CardList>
    </View>
  );
}
