/*
 * Shows one review and what the venue can do about it: answer, or complain to the team. Whether a
 * reply is being written is read from the page's drafts by review id, so the draft outlives the
 * card. Answering opens a draft, which swaps the button for the composer; sending or cancelling
 * closes it again. A complaint is only passed on by id, as its dialog belongs to the page.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useStore } from "zustand";
import type { GuestReview } from "../../core/api/reviews";
import { joined } from "../../core/format/joined";
import type { Locale } from "../../core/i18n/locale";
import { heading } from "../../ui/a11y";
import { CompactButton } from "../../ui/buttons/CompactButton";
import { TextButton } from "../../ui/buttons/TextButton";
import { formStyles } from "../../ui/formStyles";
import { Badge } from "../../ui/text/Badge";
import { Surface } from "../../ui/text/Surface";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../ui/tokens";
import { reviewAuthor, reviewDate } from "../vocabulary/reviewRules";
import { ReplyComposer } from "./ReplyComposer";
import { ReplyState } from "./ReplyState";
import { ReviewStars } from "./ReviewStars";
import type { ReplyDrafts } from "./replyDrafts";
import { type ReviewedVenue, shortName } from "./reviewedVenue";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

/** What the page gives to every card alike. */
export type ReviewDesk = {
  token: string;
  copy: ReviewsCopy;
  locale: Locale;
  drafts: ReplyDrafts;
  /**
   * Called once the draft is closed; the page then shows its notice and reads the reviews again.
   */
  onReplied: () => void;
  onComplain: (reviewId: string) => void;
  reload: () => void;
};

/**
 * The place is undefined while the summary hasn't arrived, or when it doesn't list the review's
 * venue.
 */
type ReviewCardProps = { desk: ReviewDesk; review: GuestReview; place: ReviewedVenue | undefined };

export function ReviewCard({ desk, review, place }: ReviewCardProps) {
  const { copy, locale, drafts } = desk;
  const { id, reply } = review;
  // Selects this review's draft alone. Zustand renders again only when the selected value changes,
  // so a card needn't follow the typing in another.
  const draft = useStore(drafts.store, (open) => open[id]);
  // True once the answer button was pressed in this very card. A card mounted again over an open
  // draft starts with false, so its composer returns without pulling the focus.
  const [openedHere, setOpenedHere] = useState(false);

  // For the avatar the name is spread into code points, so a first character made of two
  // surrogates isn't cut in half. An empty name would give no letter and not throw.
  const author = reviewAuthor(review.author_name, copy.guest);
  // Entries may be undefined or false, for an unknown place or an unedited review, so joined has
  // to cope with those.
  const meta = [place && shortName(place), reviewDate(review.created_at, locale), review.edited && copy.edited];
  const basis = copy.basis[review.basis];
  // Rejection is the one status that lets the venue answer again. With a pending reply there is no
  // answer button; with a rejected one it returns, and the old verdict is hidden while a new draft
  // is open.
  const rejected = reply?.status === "rejected";

  return (
    <Surface testID="vorodaze-review">
      <View style={styles.head}>
        <View style={styles.who}>
          <View aria-hidden style={styles.avatar}>
            <Text style={textStyle("heading", colors.brandDark, "700")}>{[...author][0]?.toUpperCase()}</Text>
          </View>
          <View style={styles.names}>
            <Text {...heading(2)} style={formStyles.subTitle}>
              {author}
            </Text>
            <Text style={formStyles.itemMeta}>{joined(meta)}</Text>
          </View>
        </View>
        <View style={styles.rating}>
          <ReviewStars value={review.stars} label={copy.starsOf(review.stars)} size={18} />
          {basis ? <Badge label={basis} /> : null}
        </View>
      </View>
      <View style={styles.body}>
        {review.text ? <Text style={textStyle("body")}>{review.text}</Text> : null}
        {reply && !(draft && rejected) ? <ReplyState reply={reply} copy={copy} locale={locale} /> : null}
        {draft ? (
          <ReplyComposer
            token={desk.token}
            copy={copy}
            reviewId={id}
            draft={draft}
            takesFocus={openedHere}
            onChange={(change) => drafts.change(id, change)}
            onSent={() => {
              // Closed before the page reads again. Were the draft still open when the new pending
              // reply arrives, the card would show the reply and the composer together.
              drafts.close(id);
              desk.onReplied();
            }}
            onCancel={() => {
              drafts.close(id);
              // The draft held by this render can still be asked after the store has closed it. If
              // an earlier send may have arrived, only reading again shows whether the reply is
              // there.
              if (draft.keys.inDoubt()) desk.reload();
            }}
          />
        ) : null}
        <View style={formStyles.actions}>
          {!draft && (!reply || rejected) ? (
            <CompactButton
              icon="reply"
              label={copy.answer}
              accessibilityLabel={copy.answerFor(author)}
              onPress={() => {
                // Set in the same press as the draft, so the composer already mounts with
                // takesFocus true.
                setOpenedHere(true);
                drafts.open(id);
              }}
              testID="vorodaze-review-answer"
            />
          ) : null}
          {review.complaint_open ? (
            <Badge label={copy.complaintOpen} plate="warn" />
          ) : (
            <TextButton
              underlined
              label={copy.complain}
              accessibilityLabel={copy.complainFor(author)}
              onPress={() => desk.onComplain(id)}
              testID="vorodaze-review-complain"
            />
          )}
        </View>
      </View>
    </Surface>
  );
}

/**
 * The name block starts from a width of 240 and the row wraps, so on a narrow card the rating
 * moves to a line below before the name is squeezed.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.md },
  who: { flexGrow: 1, flexShrink: 1, flexBasis: 240, flexDirection: "row", alignItems: "center", gap: spacing.md },
  avatar: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.accentSoft,
  },
  names: { flex: 1 },
  rating: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.sm },
  body: { maxWidth: layoutWidths.readable, gap: spacing.md },
});
