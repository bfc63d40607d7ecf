/*
 * Shows one text awaiting a decision, next to the version that guests see now if there is one,
 * with the filter's findings marked. Reviews and replies share the card: isReply picks the text
 * shown and, in Decisions, the request that is sent. Publishing goes out at once, while rejecting
 * first opens a form for the reason.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageReviewItem } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import type { Announce } from "../actions/Announcement";
import { PlainAction } from "../actions/PlainAction";
import { useReturnFocus } from "../actions/useReturnFocus";
import { formatMoment, placeLine } from "../formats";
import { ActionButton, Body, Card, Heading, Lines, styles } from "../kit";
import { allows } from "../levels";
import { publishReview, publishReviewReply, rejectReview, rejectReviewReply } from "../manageClient";
import { useManage, useRenew } from "../manageContext";
import { AuthorBlock } from "./AuthorBlock";
import { DecisionForm } from "./DecisionForm";
import { useReviewTexts } from "./manageReviewsCopy";
import { AuthorLine, HintsRow, Marked, Quote, Stars, Version } from "./reviewParts";

type QueueCardProps = { item: ManageReviewItem; announce: Announce };

/** A new review, an edit of a published one, or a venue's reply. */
export function QueueCard({ item, announce }: QueueCardProps) {
  const { locale, groups } = useManage();
  const texts = useReviewTexts();
  const { author, waiting, hints } = item;
  const isReply = item.kind === "reply";
  // Reply is tested first, because a reply's item may carry a public version too. Otherwise that
  // version decides: a review with one is an edit, and one without is new.
  const kind = texts.kinds[isReply ? "reply" : item.public ? "edit" : "review"];
  const name = author.name ?? texts.guest;
  // A reply's text lies on the item itself, a review's on its waiting version, which may be
  // missing.
  const text = isReply ? item.reply_text : waiting?.text;
  // The public version is labelled as shown now only for a review. The waiting stars are left out
  // for a reply, and a review without text shows its stars alone. Decisions are drawn from the
  // "low" level upwards.
  return (
    <Card testID={`manage-review-${item.kind}-${item.review_id}`}>
      <Lines>
        <Heading>{dotted(kind, placeLine(item))}</Heading>
        <Body muted>{formatMoment(item.submitted_at, locale)}</Body>
        {isReply ? <Body muted>{texts.replyTo(name)}</Body> : <AuthorLine author={author} />}
      </Lines>
      {item.public ? (
        <Quote>
          {isReply ? null : <Body muted>{texts.shownNow}</Body>}
          <Version version={item.public} />
        </Quote>
      ) : null}
      <Lines>
        {waiting && !isReply ? <Stars count={waiting.stars} /> : null}
        {text ? <Marked text={text} hints={hints} /> : null}
      </Lines>
      <HintsRow hints={hints} />
      {allows(groups.reviews, "low") ? (
        <Decisions item={item} announce={announce} described={dotted(kind, !isReply && name, placeLine(item))} />
      ) : null}
    </Card>
  );
}

/**
 * Holds whether the reject form is open. The described text goes into the reject button's
 * accessibility label, so that a screen reader can tell apart the buttons of different cards.
 */
function Decisions({ item, announce, described }: QueueCardProps & { described: string }) {
  const { token, csrf, groups } = useManage();
  const texts = useReviewTexts();
  const renew = useRenew();
  const [rejecting, setRejecting] = useState(false);
  const { button, box } = useReturnFocus(rejecting);
  // This is the review's id for a reply as well, so the id alone doesn't say what is decided. The
  // choice of function by isReply does, and picking the wrong one would act on the review instead
  // of its reply.
  const { review_id: id } = item;
  const isReply = item.kind === "reply";
  // Publishing remains possible while the reject form is open, so every finished decision closes
  // the form before it is announced.
  const done = (text: string) => {
    setRejecting(false);
    announce(text);
  };
  // Publish renews the data through its own onStored, whereas the reject form renews it
  // internally. Blocking is offered only on reviews and needs the "high" level.
  return (
    <View style={styles.row}>
      <PlainAction
        label={texts.publish}
        tone="primary"
        run={() => (isReply ? publishReviewReply : publishReview)(token, csrf, id)}
        onStored={() => renew("reviews")}
        onDone={() => done(texts.done.published)}
        testID={`manage-review-publish-${id}`}
      />
      {rejecting ? (
        <DecisionForm
          ref={box}
          title={isReply ? texts.rejectReply : texts.rejectReview}
          noteLabel={isReply ? texts.replyNoteLabel : texts.noteLabel}
          confirm={texts.reject}
          run={(reason, note) => (isReply ? rejectReviewReply : rejectReview)(token, csrf, id, reason, note)}
          onDone={() => done(isReply ? texts.done.replyRejected : texts.done.rejected)}
          onCancel={() => setRejecting(false)}
          testID={`manage-review-reject-${id}`}
        />
      ) : (
        <ActionButton
          ref={button}
          label={texts.reject}
          accessibilityLabel={texts.rejectFor(described)}
          onPress={() => setRejecting(true)}
          testID={`manage-review-reject-open-${id}`}
        />
      )}
      {!isReply && allows(groups.reviews, "high") ? (
        <AuthorBlock author={item.author} reviewId={id} announce={announce} />
      ) : null}
    </View>
  );
}
