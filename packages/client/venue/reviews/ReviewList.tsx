/*
 * Loads the reviews for one filter page by page and shows them as cards, with a button for the
 * next page. The pages are flattened into one list for Kept, which also gets the view for loading
 * or failure as long as the query isn't in success. Cards share one desk, and each is given its
 * venue by a search through places. An empty result is explained according to whether a filter is
 * set.
 */
import { useInfiniteQuery } from "@tanstack/react-query";
import { StyleSheet, Text } from "react-native";
import { getVorodazeReviews, type ReviewFilter, vorodazeReviewKeys } from "../../core/b2b/reviewsClient";
import { useStandingError } from "../../core/cache/useStandingError";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { formStyles } from "../../ui/formStyles";
import { AppIcon } from "../../ui/icons/AppIcon";
import { BusyRow } from "../../ui/loading/BusyRow";
import { Failure } from "../../ui/loading/Failure";
import { Kept } from "../../ui/loading/Kept";
import { Surface } from "../../ui/text/Surface";
import { colors, layoutWidths, spacing, textStyle } from "../../ui/tokens";
import { ReviewCard, type ReviewDesk } from "./ReviewCard";
import type { ReviewedVenue } from "./reviewedVenue";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

type ReviewListProps = {
  desk: ReviewDesk;
  managerId: string;
  filter: ReviewFilter;
  /**
   * Comes from the page's summary, a query of its own, so it can still be undefined when the
   * reviews are already here.
   */
  places: readonly ReviewedVenue[] | undefined;
  onResetFilter: () => void;
};

export function ReviewList({ desk, managerId, filter, places, onResetFilter }: ReviewListProps) {
  const { copy, token } = desk;
  // The key holds the manager and the filter but not the token, so a renewed token alone doesn't
  // start another list.
  const list = useInfiniteQuery({
    queryKey: vorodazeReviewKeys.page(managerId, filter),
    // The signal lets TanStack Query abort a request whose result is no longer wanted.
    queryFn: ({ pageParam, signal }) => getVorodazeReviews(token, filter, pageParam, signal),
    initialPageParam: "",
    // With || an empty cursor ends the list just as a missing one does: null makes hasNextPage
    // false, and the button goes.
    getNextPageParam: (last) => last.next_cursor || null,
    retry: false,
  });
  const failure = useStandingError(list);
  // Covers the first read, a further page and a refresh alike, and also a fetch paused without a
  // connection, as its status isn't "idle" either.
  const busy = list.fetchStatus !== "idle";
  // Decides which empty view appears. Stars 5 with no match offers a reset; an unfiltered list has
  // nothing to reset.
  const filtered = filter.placeId !== null || filter.stars !== null || filter.unanswered;

  // The retry reads the query again from its first page, and shows itself busy for as long as any
  // fetch runs.
  const waiting = failure ? (
    <Failure text={copy.loadError} action={{ label: copy.retry, onPress: () => void list.refetch(), busy }} />
  ) : (
    <BusyRow label={copy.loading} />
  );

  // A failed refresh or further page also takes the query out of success, though TanStack Query
  // keeps the pages it had; Kept is then given both the data and the failure. The joined ids
  // change when reviews are added, removed or reordered, not when one of them merely gets a reply.
  return (
    <Kept data={list.data?.pages.flatMap((page) => page.items)} front={list.isSuccess ? null : waiting}>
      {(reviews) => (
        <SteadyView since={reviews.map(({ id }) => id).join()} style={styles.list}>
          {reviews.length === 0 ? <NoReviews copy={copy} onResetFilter={filtered ? onResetFilter : null} /> : null}
          {reviews.map((review) => (
            <ReviewCard
              key={review.id}
              desk={desk}
              review={review}
              place={places?.find(({ place_id }) => place_id === review.place_id)}
            />
          ))}
          {/* Also while the list is read again: a further page would cut that short, and a sent reply not show. */}
          {list.hasNextPage ? (
            <Button
              variant="secondary"
              label={copy.showMore}
              loading={busy}
              onPress={() => void list.fetchNextPage()}
              style={styles.more}
            />
          ) : null}
        </SteadyView>
      )}
    </Kept>
  );
}

/**
 * The callback doubles as the sign of a filter: null picks the texts for an account without
 * reviews, and no button.
 */
function NoReviews({ copy, onResetFilter }: { copy: ReviewsCopy; onResetFilter: (() => void) | null }) {
  return (
    <Surface testID="vorodaze-reviews-empty" style={styles.empty}>
      <AppIcon name="star" size={36} color={colors.warning} />
      <Text {...heading(2)} style={[formStyles.formTitle, styles.centred]}>
        {onResetFilter ? copy.empty : copy.noneTitle}
      </Text>
      {onResetFilter ? (
        <Button variant="secondary" label={copy.resetFilters} onPress={onResetFilter} />
      ) : (
        <Text style={[textStyle("body", colors.muted), styles.centred]}>{copy.noneText}</Text>
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.md },
  more: { backgroundColor: colors.surface },
  empty: { alignItems: "center", paddingVertical: spacing.xxxl },
  centred: { maxWidth: layoutWidths.phone, textAlign: "center" },
});
