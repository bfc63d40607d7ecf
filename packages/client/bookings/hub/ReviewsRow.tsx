/*
 * Shows the reviews row of the hub with a rating or count as its note and a pill for reviews still
 * waiting for an answer. One summary is fetched for the manager, and the row picks out its own
 * venue by id. Until the data is there, or if the venue is not in it, the row has neither note nor
 * pill but still opens the reviews page.
 */
import { useQuery } from "@tanstack/react-query";
import { StyleSheet, Text, View } from "react-native";
import type { ReviewSummary } from "../../core/api/reviews";
import { getVorodazeReviewSummary, vorodazeReviewKeys } from "../../core/b2b/reviewsClient";
import { comma } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { colors, radii, textStyle } from "../../ui/tokens";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import type { B2BDashboardTexts } from "../b2bDashboardCopy";
import { SettingsRow } from "./SettingsRow";

type ReviewsRowProps = { venue: VorodazeVenue; copy: B2BDashboardTexts; locale: Locale };

export function ReviewsRow({ venue, copy, locale }: ReviewsRowProps) {
  // The key names the manager and not the place, so the manager's venues share one answer, which
  // counts as fresh for 30 seconds.
  const { data } = useQuery({
    queryKey: vorodazeReviewKeys.summary(venue.managerId),
    queryFn: ({ signal }) => getVorodazeReviewSummary(venue.token, signal),
    staleTime: 30_000,
    retry: false,
  });
  const reviews = data?.places.find((place) => place.place_id === venue.place.id);
  // The pill stops at 99, so 120 is drawn as "99+", while the spoken text gets the full 120.
  const unanswered = reviews?.unanswered ?? 0;
  return (
    <SettingsRow
      icon={<SoftIcon name="star" size={28} />}
      label={copy.reviews}
      note={reviews && reviewsState(reviews, copy, locale)}
      noteID="vorodaze-reviews-row-state"
      spoken={unanswered > 0 ? copy.reviewsWaiting(unanswered) : undefined}
      mark={
        unanswered > 0 ? (
          <View style={styles.pill} testID="vorodaze-reviews-row-waiting">
            <Text style={textStyle("meta", colors.surface, "700")}>{unanswered > 99 ? "99+" : unanswered}</Text>
          </View>
        ) : null
      }
      onPress={() => venue.open({ page: "reviews" })}
      testID="vorodaze-reviews-row"
    />
  );
}

function reviewsState(
  { average, count }: ReviewSummary["places"][number],
  copy: B2BDashboardTexts,
  locale: Locale,
): string {
  // The typeof check lets an average of 0 through. Without an average, a count of 2 gives the
  // count text and 0 the text for none.
  if (typeof average === "number") return copy.reviewsRating(comma(average.toFixed(1), locale), count);
  return count > 0 ? copy.reviewsCount(count) : copy.reviewsNone;
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 26,
    alignItems: "center",
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: radii.pill,
    backgroundColor: colors.accent,
  },
});
