/*
 * Collects what a decision on a claim needs and offers approval or rejection. Approval asks for
 * the high claims level and, when the claim names no venue, for one picked through PlaceSearch;
 * rejection uses the note alone. The approval's values travel as the payload of RiskyAction, and
 * its `run` sends the values it is given, not the current state of the form. An approval is
 * reported to the parent, while a rejection renews the claims from here.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ClaimApproval, ManageClaim, ManageClaimApproval } from "../../core/api/console";
import type { MyPlace } from "../../core/api/venues";
import { TavoSwitch } from "../../ui/fields/TavoSwitch";
import { formStyles } from "../../ui/formStyles";
import { spacing } from "../../ui/tokens";
import { venueName } from "../../vorodaze/frame/venueName";
import type { Announce } from "../actions/Announcement";
import { PlainAction } from "../actions/PlainAction";
import { RiskyAction } from "../actions/RiskyAction";
import { ActionButton, Body, Field, styles } from "../kit";
import { allows } from "../levels";
import { approveClaim, rejectClaim } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { PlaceSearch } from "./PlaceSearch";

export type ClaimDecisionsProps = {
  claim: ManageClaim;
  announce: Announce;
  /**
   * Called with the reply as soon as an approval is stored. Renewing the list is left to the
   * parent, because the reply may carry an invite that has to be kept on screen first.
   */
  onApproved: (claimId: string, approval: ManageClaimApproval) => void;
};

/**
 * An approval that brings a manager_invite is not announced here: ClaimsSection announces it when
 * the link's panel is done. Without an invite the announcement is made at once.
 */
export function ClaimDecisions({ claim, announce, onApproved }: ClaimDecisionsProps) {
  const { token, csrf, copy, groups } = useManage();
  const renew = useRenew();
  const [note, setNote] = useState("");
  const [attach, setAttach] = useState(false);
  // Starts with the name given for the new place, so the search does not begin blank when there is
  // one.
  const [search, setSearch] = useState(claim.new_place?.name ?? "");
  // Null until a venue is picked, and null again after the button for another venue. The search
  // text is kept apart from it, so the search reopens with the same words.
  const [chosen, setChosen] = useState<MyPlace | null>(null);
  // Set by the approval's onPending. While it is true the note, the switch and the button that
  // clears the venue are disabled, so the form cannot drift away from the values being confirmed.
  const [locked, setLocked] = useState(false);

  const { id } = claim;
  const approves = allows(groups.claims, "high");
  // Without a place_id the approve button is not drawn until a venue is chosen. With one, the
  // payload carries null as place_id and the search is not shown.
  const needsPlace = !claim.place_id;
  // Both decisions send this form of the note: " ok " becomes "ok", and a note of spaces alone
  // becomes null.
  const adminNotes = note.trim() || null;
  // Words for the values to be confirmed, taken from the argument and not from the form. The
  // venue's name is used only when the chosen venue has the confirmed id; otherwise the id itself
  // is shown, so a name cannot stand for a different venue.
  const values = ({ admin_notes, attach_existing_manager, place_id }: ClaimApproval) =>
    copy.approveWith(
      admin_notes,
      attach_existing_manager,
      chosen && chosen.id === place_id ? venueName(chosen) : place_id,
    );

  return (
    <View style={[formStyles.item, styles.section]}>
      <Field
        label={copy.claimNotes}
        value={note}
        onChangeText={setNote}
        editable={!locked}
        multiline
        maxLength={1000}
        testID={`manage-claim-notes-${id}`}
      />
      {approves ? (
        <View style={own.switchRow}>
          <TavoSwitch
            value={attach}
            onChange={setAttach}
            label={copy.claimAttach}
            disabled={locked}
            testID={`manage-claim-attach-${id}`}
          />
          <Text style={[styles.body, own.switchText]}>{copy.claimAttach}</Text>
        </View>
      ) : null}
      {approves && needsPlace ? (
        <View style={formStyles.group}>
          <Body muted>{copy.claimPlaceHint}</Body>
          {chosen ? (
            <>
              <Body strong>{copy.claimPlaceChosen(venueName(chosen))}</Body>
              <ActionButton
                label={copy.claimPlaceOther}
                disabled={locked}
                onPress={() => setChosen(null)}
                testID={`manage-claim-place-clear-${id}`}
              />
            </>
          ) : (
            <PlaceSearch
              label={copy.claimPlaceSearch}
              search={search}
              onSearch={setSearch}
              onChoose={setChosen}
              testID={`manage-claim-place-search-${id}`}
            />
          )}
        </View>
      ) : null}
      <View style={styles.row}>
        {approves && (chosen || !needsPlace) ? (
          <RiskyAction
            label={copy.claimApprove}
            action="claim_approve"
            target={id}
            payload={{
              admin_notes: adminNotes,
              attach_existing_manager: attach,
              place_id: (needsPlace && chosen?.id) || null,
            }}
            confirmed={values}
            run={(confirmation, { admin_notes, attach_existing_manager, place_id }) =>
              approveClaim(token, csrf, id, admin_notes, attach_existing_manager, place_id, confirmation)
            }
            onPending={setLocked}
            onStored={(approval) => onApproved(id, approval)}
            onDone={(approval) => approval.manager_invite || announce(copy.claimApproved)}
            testID={`manage-claim-approve-${id}`}
          />
        ) : null}
        <PlainAction
          label={copy.claimReject}
          run={() => rejectClaim(token, csrf, id, adminNotes)}
          onStored={() => renew("claims")}
          onDone={() => announce(copy.claimRejected)}
          testID={`manage-claim-reject-${id}`}
        />
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  switchRow: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: spacing.md },
  switchText: { flex: 1 },
});
