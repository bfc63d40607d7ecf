/*
 * Shows one complaint about a review, with the review's text and author, and offers the actions
 * that the manager's level in the reviews group permits. Deciding a complaint means keeping the
 * review or taking it down; blocking the author is a separate action with a higher level. The
 * outcome of each action goes up through announce, because the card may leave the list once the
 * data is renewed.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageReviewComplaint } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import type { Announce } from "../actions/Announcement";
import { PlainAction } from "../actions/PlainAction";
import { useReturnFocus } from "../actions/useReturnFocus";
import { formatMoment, placeLine } from "../formats";
import { ActionButton, Body, Card, Heading, Lines, styles } from "../kit";
import { allows } from "../levels";
import { keepReview, removeReview } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { AuthorBlock } from "./AuthorBlock";
import { DecisionForm } from "./DecisionForm";
import { useReviewTexts } from "./manageReviewsCopy";
import { AuthorLine, Quote, Version } from "./reviewParts";

type ComplaintCardProps = { complaint: ManageReviewComplaint; announce: Announce };

export function ComplaintCard({ complaint, announce }: ComplaintCardProps) {
  const { locale, groups } = useManage();
  const texts = useReviewTexts();
  const { author, review, status } = complaint;
  const place = placeLine(complaint);
  const from = complaint.source === "guest" ? texts.fromGuest : texts.fromRestaurant(place);
  // Two conditions must hold: a closed complaint offers no decision even to a manager whose level
  // would allow it.
  const decides = status === "open" && allows(groups.reviews, "low");
  // This doesn't look at the status, so the author can still be blocked or unblocked from a
  // complaint that is already decided.
  const blocks = allows(groups.reviews, "high");
  // The count of open complaints on the same review appears from 2 upwards. The action row is left
  // out entirely when neither right applies, so no empty row is drawn.
  return (
    <Card testID={`manage-review-complaint-${complaint.id}`}>
      <Lines>
        <Heading>{dotted(from, labelOf(texts.complaintReasons, complaint.reason))}</Heading>
        <Body muted>
          {dotted(formatMoment(complaint.created_at, locale), labelOf(texts.complaintStatuses, status))}
        </Body>
        {complaint.note ? <Body>{`«${complaint.note}»`}</Body> : null}
      </Lines>
      <Quote>
        <Body muted>{place}</Body>
        <AuthorLine author={author} />
        {review ? <Version version={review} /> : <Body muted>{texts.notShown}</Body>}
      </Quote>
      {complaint.open_on_review > 1 ? <Body muted>{texts.openOnReview(complaint.open_on_review)}</Body> : null}
      {decides || blocks ? (
        <View style={styles.row}>
          {decides ? <Decisions complaint={complaint} announce={announce} /> : null}
          {blocks ? <AuthorBlock author={author} reviewId={complaint.review_id} announce={announce} /> : null}
        </View>
      ) : null}
    </Card>
  );
}

/**
 * Keeping is sent with the complaint's id, while taking down is sent with review_id, since it acts
 * on the review itself. The two ids must not be swapped.
 */
function Decisions({ complaint: { id, review, review_id }, announce }: ComplaintCardProps) {
  const { token, csrf } = useManage();
  const texts = useReviewTexts();
  const renew = useRenew();
  const [removing, setRemoving] = useState(false);
  const { button, box } = useReturnFocus(removing);
  // Keep stays available while the take-down form is open, so a finished action also closes the
  // form.
  const done = (text: string) => {
    setRemoving(false);
    announce(text);
  };
  // The form replaces the button that opened it, and useReturnFocus holds a ref to each of the
  // two. No renewal is passed here because DecisionForm does it itself.
  const takeDown = removing ? (
    <DecisionForm
      ref={box}
      title={texts.takeDownTitle}
      noteLabel={texts.noteLabel}
      confirm={texts.takeDown}
      run={(reason, note) => removeReview(token, csrf, review_id, reason, note)}
      onDone={() => done(texts.done.removed)}
      onCancel={() => setRemoving(false)}
      testID={`manage-review-remove-${id}`}
    />
  ) : (
    <ActionButton
      ref={button}
      label={texts.takeDown}
      onPress={() => setRemoving(true)}
      testID={`manage-review-remove-open-${id}`}
    />
  );
  // Without a review there is nothing to take down, but the complaint can still be closed by
  // keeping.
  return (
    <>
      <PlainAction
        label={texts.keep}
        run={() => keepReview(token, csrf, id)}
        onStored={() => renew("reviews")}
        onDone={() => done(texts.done.kept)}
        testID={`manage-review-keep-${id}`}
      />
      {review ? takeDown : null}
    </>
  );
}
