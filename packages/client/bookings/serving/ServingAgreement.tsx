/*
 * Lets the venue propose serving times for a pre-order and shows where that proposal stands. The
 * booking supplies the dishes, the agreed plan and earlier proposals, while the card draft holds
 * the current choices together with the sending state. servingPlan turns those choices into a
 * plan, ServingEditor edits them, and build packs the plan into the request body that goes out
 * through useProposal. While the latest proposal is pending, a waiting text takes the editor's
 * place.
 */
import { StyleSheet, Text } from "react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { ServingProposalBody } from "../../core/api/preorders";
import { createRequestId } from "../../core/http/requestIdentity";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { AgreementForm } from "../card/AgreementForm";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import { useClock } from "../card/useClock";
import { NO_PROPOSAL, type ProposalState, useProposal } from "../card/useProposal";
import { opensAgreement, visitStart } from "../visitStart";
import { ServingCourses } from "./ServingCourses";
import { ServingEditor } from "./ServingEditor";
import { servingAgreementCopy } from "./servingAgreementCopy";
import { servingItems } from "./servingItems";
import { servingMoment } from "./servingMoment";
import { FIRST_CHOICES, isAgreed, type ServingChoices, servingPlan } from "./servingPlan";

export type ServingAgreementProps = {
  booking: VorodazeBooking;
  role: "manager";
  propose: (bookingId: string, body: ServingProposalBody) => Promise<unknown>;
  locale: Locale;
};

/**
 * Choices and sending state share one draft, so a single change function serves both the editor
 * and useProposal.
 */
const servingDraft = draftArea<ServingChoices & ProposalState<ServingProposalBody>>({
  ...FIRST_CHOICES,
  ...NO_PROPOSAL,
});
/**
 * Kept outside the component so that renders pass the same array.
 */
const BOOKINGS = [["b2b"]];

/** The venue proposes when the pre-ordered dishes come; the guest answers on his side. */
export default function ServingAgreement({ booking, propose, locale }: ServingAgreementProps) {
  const copy = servingAgreementCopy[locale];
  const { preorder } = booking;
  // Undefined when no changed composition has been agreed; the draft key then falls back to
  // "original".
  const composition = preorder?.composition_agreed?.id;
  // Choices count dishes by their place, so other dishes begin with fresh ones.
  const [draft, change] = useCardDraft(servingDraft, `${booking.id} ${composition ?? "original"}`);
  const { taken } = draft;
  const { send, retry, refresh } = useProposal({
    state: draft,
    change,
    propose: (body) => propose(booking.id, body),
    touches: BOOKINGS,
  });
  const now = useClock();

  const dishes = servingItems(preorder, composition);
  const agreed = preorder?.serving_agreed ?? null;
  const proposals = preorder?.serving_proposals ?? [];
  const latest = proposals.at(-1);
  // The draft has taken a proposal that this booking's list doesn't contain yet, as before fresh
  // booking data arrives. Once it is listed, awaited turns false and unanswered takes over while
  // that proposal is the latest and pending, so the notice stays up.
  const awaited = taken !== null && !proposals.some(({ id }) => id === taken.proposal_id);
  const unanswered = latest?.status === "pending" && latest.id === taken?.proposal_id;
  const plan = servingPlan(draft, dishes);
  const start = visitStart(booking);

  // The id is made when build is called, not on render. expected_proposal_id names the last
  // proposal seen here, null when there is none; replaces_proposal_id names the agreement to be
  // moved. An undefined composition spreads to nothing, so its key is absent from the body.
  const build = (): ServingProposalBody => ({
    ...(composition && { composition_proposal_id: composition }),
    proposal_id: createRequestId(),
    expected_proposal_id: latest?.id ?? null,
    replaces_proposal_id: agreed?.id ?? null,
    offset_minutes: plan.offset_minutes,
    courses: plan.courses,
  });

  const intro = (
    <>
      <NoteText>{copy.hint}</NoteText>
      {agreed ? (
        <>
          <Text style={styles.strong}>
            {`${agreed.courses?.length ? copy.plan : copy.agreed}: ${servingMoment(agreed.serving_at, locale)}`}
          </Text>
          <ServingCourses proposal={agreed} items={dishes} locale={locale} />
          <NoteText>{copy.retained}</NoteText>
        </>
      ) : null}
    </>
  );
  return (
    <AgreementForm
      title={copy.title}
      intro={intro}
      copy={copy}
      waiting={copy.waiting}
      state={draft}
      notice={awaited || unanswered ? copy.proposed : null}
      open={opensAgreement(booking, now)}
      awaited={awaited}
      onRetry={retry}
      onRefresh={refresh}
    >
      {latest?.status === "pending" ? (
        <NoteText>{copy.pending}</NoteText>
      ) : (
        <ServingEditor
          locale={locale}
          dishes={dishes}
          start={start}
          choices={draft}
          onChange={change}
          plan={plan}
          agreed={agreed}
          unchanged={isAgreed(plan, dishes, agreed, start)}
          sending={draft.sending}
          onSend={() => send(build)}
        />
      )}
    </AgreementForm>
  );
}

const styles = StyleSheet.create({ strong: textStyle("body", colors.ink, "700") });
