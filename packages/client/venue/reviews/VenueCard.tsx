/*
 * Draws one venue of the reviews page as a pressable card. The visible parts and the spoken label
 * are built from the same values, worked out once before rendering, so both say the same thing.
 * The card keeps no state: the parent decides through `chosen` which card is marked and learns of
 * a press through `onPress`.
 */
import { StyleSheet, Text, View } from "react-native";
import { dotted, joined } from "../../core/format/joined";
import type { Locale } from "../../core/i18n/locale";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import { formatRating } from "../vocabulary/formatRating";
import type { ReviewedVenue } from "./reviewedVenue";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

type VenueCardProps = { copy: ReviewsCopy; locale: Locale; place: ReviewedVenue; chosen: boolean; onPress: () => void };

export function VenueCard({ copy, locale, place, chosen, onPress }: VenueCardProps) {
  const name = dotted(place.name, place.branch_title);
  const count = copy.count(place.count);
  // The loose `== null` catches undefined as well as null but lets an average of 0 through to
  // formatRating. Later checks of `rating` thus ask whether there is an average, not whether it is
  // high enough.
  const rating = place.average == null ? null : formatRating(place.average, locale);
  const unanswered = copy.unanswered(place.unanswered);
  // Same order as on screen. The label on the pressable stands in for the separate texts inside
  // it, so a line added to the card has to be added here too, or a screen reader won't mention it.
  const spoken = [
    name,
    rating ? copy.average(rating, count) : count,
    !place.shown_to_guests && copy.fewAverage,
    unanswered,
  ];
  return (
    <FocusPressable
      {...selectionButton(chosen)}
      accessibilityLabel={joined(spoken, ". ")}
      onPress={onPress}
      style={[styles.card, chosen && styles.chosen]}
      testID={`vorodaze-reviews-venue-${place.place_id}`}
    >
      <Text numberOfLines={2} style={styles.strong}>
        {name}
      </Text>
      <View style={styles.rating}>
        {rating ? <AppIcon name="star" size={18} color={colors.warning} /> : null}
        {rating ? <Text style={styles.strong}>{rating}</Text> : null}
        <Text style={styles.meta}>{rating ? `· ${count}` : count}</Text>
      </View>
      {place.shown_to_guests ? null : <Text style={styles.meta}>{copy.fewAverage}</Text>}
      <Text style={place.unanswered > 0 ? styles.waiting : styles.meta}>{unanswered}</Text>
    </FocusPressable>
  );
}

/**
 * The transparent border of the plain card holds the room for the coloured one. Without it the
 * content would shift by 2 whenever a card is chosen.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: radii.card,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  rating: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.xs },
  strong: textStyle("body", colors.ink, "700"),
  meta: textStyle("meta", colors.muted),
  waiting: textStyle("meta", colors.warningText, "600"),
});
