/*
 * Brings together the filters, the list and the complaint dialog, and owns the state they share:
 * filter, notice, reply drafts and the review complained about. Most of it reaches the cards
 * through one desk object. Summary and list are separate queries, so one can fail while the other
 * still shows. Whatever may have changed a review on the server ends in reload.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { useStore } from "zustand";
import { getVorodazeReviewSummary, type ReviewFilter, vorodazeReviewKeys } from "../../core/b2b/reviewsClient";
import { factReads } from "../../core/cache/facts";
import { useStandingError } from "../../core/cache/useStandingError";
import { useI18n } from "../../core/i18n/I18nProvider";
import { readAgain } from "../../core/write/useWrite";
import { Failure } from "../../ui/loading/Failure";
import { PageScroll } from "../../ui/PageScroll";
import { NoteText } from "../../ui/text/NoteText";
import { PageTitle } from "../../ui/text/PageTitle";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useUnsavedChanges } from "../../vorodaze/drafts/useUnsavedChanges";
import { useWaitGuard } from "../../vorodaze/drafts/useWaitGuard";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { ComplaintDialog, type ComplaintEnding } from "./ComplaintDialog";
import type { ReviewDesk } from "./ReviewCard";
import { ReviewFilters } from "./ReviewFilters";
import { ReviewList } from "./ReviewList";
import { createReplyDrafts } from "./replyDrafts";
import { vorodazeReviewsCopy } from "./vorodazeReviewsCopy";

/**
 * Null means no limit. Serves both as the first state and as the reset.
 */
const NO_FILTER: ReviewFilter = { placeId: null, stars: null, unanswered: false };

/** The reviews of all venues of the account, whichever of them the frame shows. */
export function ReviewsPage({ venue: { token, managerId, place } }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = vorodazeReviewsCopy[locale];
  const client = useQueryClient();
  const waitGuard = useWaitGuard();
  const [filter, setFilter] = useState(NO_FILTER);
  // The values are also keys of the copy, from which the notice takes its text.
  const [notice, setNotice] = useState<"replySent" | "complained" | null>(null);
  const [complaintOn, setComplaintOn] = useState<string | null>(null);
  // Created on mount and kept above the list, so drafts survive when a new filter mounts the list
  // afresh.
  const [drafts] = useState(createReplyDrafts);
  // Drafts of blanks alone don't count as unsaved. As some() gives a boolean, the page renders
  // again when the first text appears or the last one goes, not at each letter.
  useUnsavedChanges(useStore(drafts.store, (all) => Object.values(all).some((draft) => draft?.text.trim())));

  const summary = useQuery({
    queryKey: vorodazeReviewKeys.summary(managerId),
    queryFn: ({ signal }) => getVorodazeReviewSummary(token, signal),
    retry: false,
  });
  const summaryFailure = useStandingError(summary);

  // A reply that waits for the connection goes with the list.
  const changeFilter = (next: ReviewFilter) => waitGuard(() => setFilter(next));

  const reload = () => readAgain(client, factReads(managerId, place.id, "reviews"));
  const desk: ReviewDesk = {
    token,
    copy,
    locale,
    drafts,
    reload,
    onReplied: () => {
      setNotice("replySent");
      reload();
    },
    // An earlier notice is cleared first, so it can't be taken for the outcome of this complaint.
    onComplain: (reviewId) => {
      setNotice(null);
      setComplaintOn(reviewId);
    },
  };
  // The dialog goes whatever the ending. "sent" shows the notice and reads again, "unknown" only
  // reads again, as the complaint may have arrived, and "cancelled" does neither.
  const endComplaint = (ending: ComplaintEnding) => {
    setComplaintOn(null);
    if (ending === "sent") setNotice("complained");
    if (ending !== "cancelled") reload();
  };

  // Keyed by the filter, the list is mounted anew on each change, and open composers go with it.
  // That is why changes from the filters pass the wait guard. The reset skips it: it is offered
  // only when the list is empty, where no composer can hold a waiting reply.
  return (
    <PageScroll wide testID="vorodaze-reviews">
      <PageTitle title={copy.title} lead={copy.lead} />
      {summaryFailure ? (
        <Failure
          text={copy.loadError}
          action={{ label: copy.retry, onPress: () => void summary.refetch(), busy: summary.fetchStatus !== "idle" }}
        />
      ) : null}
      <ReviewFilters copy={copy} locale={locale} summary={summary.data} filter={filter} onChange={changeFilter} />
      {notice ? (
        <NoteText alert style={styles.notice} testID="vorodaze-reviews-notice">
          {copy[notice]}
        </NoteText>
      ) : null}
      <ReviewList
        key={JSON.stringify(filter)}
        desk={desk}
        managerId={managerId}
        filter={filter}
        places={summary.data?.places}
        onResetFilter={() => setFilter(NO_FILTER)}
      />
      {complaintOn ? <ComplaintDialog token={token} copy={copy} reviewId={complaintOn} onEnd={endComplaint} /> : null}
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...textStyle("body", colors.brandDark, "600"),
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.accentSoft,
  },
});
