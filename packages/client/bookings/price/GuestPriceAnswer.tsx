/*
 * Lets the guest accept or decline the last price proposal of a preorder. A draft kept under the
 * booking's id holds the sending state and the answer already taken; useProposal sends answers
 * through `answerPrice`, and PriceForm puts the title, messages, retry and refresh around the
 * buttons. The buttons are drawn only while the last proposal is pending.
 */
import { Text } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { PriceAnswerBody } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { textStyle } from "../../ui/tokens";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import { NO_PROPOSAL, type ProposalState, useProposal } from "../card/useProposal";
import { ActionButton } from "../kit";
import { answerPrice } from "./answerPrice";
import { PriceForm } from "./PriceForm";
import { ProposedOrder } from "./ProposedOrder";
import { priceAgreementCopy } from "./priceAgreementCopy";

export type GuestProps = { booking: VorodazeBooking; locale: Locale };

const answerDraft = draftArea<ProposalState<PriceAnswerBody>>(NO_PROPOSAL);
const BOOKINGS = [["b2b"], ["bookings", "mine"]];

/** The guest's answer to the venue's latest proposal. */
export function GuestPriceAnswer({ booking, locale }: GuestProps) {
  const copy = priceAgreementCopy[locale];
  const [draft, change] = useCardDraft(answerDraft, booking.id);
  const { sending, taken } = draft;
  const { send, retry, refresh } = useProposal({
    state: draft,
    change,
    propose: (body) => answerPrice(booking.id, body),
    touches: BOOKINGS,
  });

  // Without a preorder the list is empty and `latest` undefined, so the form has no buttons.
  const proposals = booking.preorder?.price_proposals ?? [];
  const latest = proposals.at(-1);
  const composition = latest?.composition;
  // Looked up by id rather than taken from the end, since a newer proposal may have followed the
  // answered one.
  const answered = taken && proposals.find(({ id }) => id === taken.proposal_id);
  // After "accepted" is taken, this stays true until that proposal's own status is "accepted" too.
  // A proposal no longer in the list also counts as awaited.
  const awaited = taken !== null && answered?.status !== taken.decision;

  // The fingerprint goes along only when changed dishes are accepted, tying the consent to the
  // composition on screen. Declining, or accepting a total alone, sends just the id and the
  // decision.
  const answer = (id: string, decision: PriceAnswerBody["decision"]) =>
    send(() => ({
      proposal_id: id,
      decision,
      ...(decision === "accepted" && composition && { composition_fingerprint: composition.fingerprint }),
    }));

  return (
    <PriceForm
      booking={booking}
      locale={locale}
      state={draft}
      changesDishes={Boolean(composition)}
      awaited={awaited}
      onRetry={retry}
      onRefresh={refresh}
    >
      {latest?.status === "pending" ? (
        <>
          <ProposedOrder totalMinor={latest.total_minor} items={composition?.items} locale={locale} />
          <Text style={textStyle("body")}>
            {`${composition ? copy.compositionReason : copy.reason}: ${latest.reason}`}
          </Text>
          <NoteText>{copy.guestHint}</NoteText>
          <ActionButton
            tone="primary"
            label={sending ? copy.busy : composition ? copy.compositionAccept : copy.accept}
            busy={sending}
            onPress={() => answer(latest.id, "accepted")}
          />
          <ActionButton
            label={composition ? copy.compositionDecline : copy.decline}
            disabled={sending}
            onPress={() => answer(latest.id, "declined")}
          />
        </>
      ) : null}
    </PriceForm>
  );
}
