/*
 * Lets the manager propose a new total, and changed dishes with it, for a written reason.
 * `proposablePrice` decides from the preorder, the POS report and the time whether there is
 * anything to offer; if not, a note takes the place of the fields. Submitting builds a body that
 * useProposal sends through the `propose` prop, while the draft holds the reason and the sending
 * state.
 */
import { StyleSheet } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { PosCheckReport } from "../../core/api/pos";
import type { PriceProposalBody } from "../../core/api/preorders";
import { createRequestId } from "../../core/http/requestIdentity";
import type { Locale } from "../../core/i18n/locale";
import { Field } from "../../ui/fields/Field";
import { NoteText } from "../../ui/text/NoteText";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import { useClock } from "../card/useClock";
import { NO_PROPOSAL, type ProposalState, useProposal } from "../card/useProposal";
import { ActionButton } from "../kit";
import { PriceForm } from "./PriceForm";
import { ProposedOrder } from "./ProposedOrder";
import { priceAgreementCopy } from "./priceAgreementCopy";
import { checkedPrice, proposablePrice } from "./priceRules";

export type ManagerProps = {
  booking: VorodazeBooking;
  locale: Locale;
  propose: (bookingId: string, body: PriceProposalBody) => Promise<unknown>;
  operationId: string;
  /** changes when the operation becomes another one for this form */
  formKey: string;
  /** the latest check of the outside POS, while it may be relied on */
  report: PosCheckReport | null;
};

/**
 * Measured after trimming: "ab" with three spaces counts as 2 and keeps the button disabled, while
 * "price" counts as 5 and enables it.
 */
const LEAST_REASON = 5;
const priceDraft = draftArea<{ reason: string } & ProposalState<PriceProposalBody>>({ reason: "", ...NO_PROPOSAL });
const BOOKINGS = [["b2b"]];

/** Proposes the total that the outside POS holds, and its dishes where they differ. */
export function PriceProposalForm({ booking, locale, propose, operationId, formKey, report }: ManagerProps) {
  const copy = priceAgreementCopy[locale];
  // Kept under `formKey`, not under the booking's id as the guest's draft is, so another operation
  // doesn't inherit this one's reason or sending state.
  const [draft, change] = useCardDraft(priceDraft, formKey);
  const { sending, reason, taken } = draft;
  const { send, retry, refresh } = useProposal({
    state: draft,
    change,
    propose: (body) => propose(booking.id, body),
    touches: BOOKINGS,
  });
  const now = useClock();

  const proposals = booking.preorder?.price_proposals ?? [];
  const latest = proposals.at(-1);
  // Waits only for the new id to appear in the booking, whatever its status; the guest's form
  // waits for a status instead.
  const awaited = taken !== null && !proposals.some(({ id }) => id === taken.proposal_id);
  // Read apart from `price`, so the title and the reason label have their wording even when no
  // price can be offered.
  const { changesDishes } = checkedPrice(booking.preorder, report);
  const price = proposablePrice(booking.preorder, report, now);
  const reasonLabel = changesDishes ? copy.compositionReason : copy.reason;

  // The order matters: a pending proposal gives the replace label even when the new one changes
  // the dishes.
  const sendLabel = () => {
    if (sending) return copy.busy;
    if (latest?.status === "pending") return copy.replace;
    return price?.composition ? copy.compositionSend : copy.send;
  };
  // The expected id and status tell which proposal the manager had in view, and both are null for
  // a first one. The new id is made inside the callback, so rendering creates none. The body has
  // no total: it names the operation and the time of the check that the price came from.
  const submit = (inspectionCheckedAt: string, withComposition: boolean) =>
    send(() => ({
      include_composition: withComposition,
      proposal_id: createRequestId(),
      expected_proposal_id: latest?.id ?? null,
      expected_status: latest?.status ?? null,
      operation_id: operationId,
      inspection_checked_at: inspectionCheckedAt,
      reason: reason.trim(),
    }));

  return (
    <PriceForm
      booking={booking}
      locale={locale}
      state={draft}
      changesDishes={changesDishes}
      awaited={awaited}
      onRetry={retry}
      onRefresh={refresh}
    >
      {price ? (
        <>
          <ProposedOrder totalMinor={price.total} items={price.composition?.items} locale={locale} />
          <Field
            label={reasonLabel}
            value={reason}
            onChangeText={(text) => change({ reason: text })}
            editable={!sending}
            multiline
            maxLength={500}
            style={styles.reason}
          />
          <ActionButton
            tone="primary"
            label={sendLabel()}
            busy={sending}
            disabled={reason.trim().length < LEAST_REASON}
            onPress={() => submit(price.checkedAt, price.composition !== null)}
          />
        </>
      ) : (
        <NoteText>{latest?.status === "pending" ? copy.pending : copy.unavailable}</NoteText>
      )}
    </PriceForm>
  );
}

const styles = StyleSheet.create({
  reason: { minHeight: 72, textAlignVertical: "top" },
});
