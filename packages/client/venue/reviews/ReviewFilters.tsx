/*
 * Narrows the reviews by venue, by stars and to those without an answer. It keeps no filter of its
 * own: a control copies the current filter, changes one field and hands the result to onChange.
 * Venue cards and venue pills set the same placeId and so show the same choice. The summary
 * supplies venues and counts; until it is there, the star and unanswered controls work without it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ReviewSummary } from "../../core/api/reviews";
import type { ReviewFilter } from "../../core/b2b/reviewsClient";
import type { Locale } from "../../core/i18n/locale";
import { Pill } from "../../ui/fields/Pill";
import { formStyles } from "../../ui/formStyles";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, spacing } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import { shortName } from "./reviewedVenue";
import { VenueCard } from "./VenueCard";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

type ReviewFiltersProps = {
  copy: ReviewsCopy;
  locale: Locale;
  /**
   * While undefined there are no venue cards or pills, and the unanswered count reads 0.
   */
  summary: ReviewSummary | undefined;
  filter: ReviewFilter;
  onChange: (filter: ReviewFilter) => void;
};

/** Below this width the names of branches would be cut short. */
const TWO_CARDS_FROM = 360;
/**
 * Looked up by the size class from useLayout, so a further class would need its entry here.
 */
const CARDS_IN_A_ROW = { compact: 2, medium: 3, expanded: 4 };

export function ReviewFilters({ copy, locale, summary, filter, onChange }: ReviewFiltersProps) {
  const { sizeClass, width } = useLayout();
  const places = summary?.places ?? [];
  // The count follows the chosen venue but not the chosen stars. With 10 unanswered in all and 3
  // at one venue, choosing that venue turns 10 into 3. A placeId the summary doesn't list gives
  // undefined, which is shown as 0.
  const counted = filter.placeId ? places.find(({ place_id }) => place_id === filter.placeId) : summary;
  const choosePlace = (placeId: string | null) => onChange({ ...filter, placeId });
  // A width of 340 gives one card in a row whatever the class. A compact width of 400 gives one
  // for a single venue and two for several, while a medium layout keeps thirds even for a single
  // venue.
  const cardsInRow =
    width < TWO_CARDS_FROM || (sizeClass === "compact" && places.length === 1) ? 1 : CARDS_IN_A_ROW[sizeClass];

  // Cards appear from the first venue on, but the pills only from the second, when there is
  // something to choose between.
  return (
    <>
      {places.length > 0 ? (
        <View role="group" aria-label={copy.venues} style={styles.cards}>
          {places.map((place) => {
            // A press on the chosen card returns to all venues. The pills differ: pressing the
            // chosen one keeps it, and a separate pill clears the choice.
            const chosen = place.place_id === filter.placeId;
            // Three in a row makes each cell a third of the width. The space between cards is
            // therefore padding inside the cell: a gap would add to the full width and push the
            // last card onto the next line.
            return (
              <View key={place.place_id} style={[styles.cell, { width: `${100 / cardsInRow}%` }]}>
                <VenueCard
                  copy={copy}
                  locale={locale}
                  place={place}
                  chosen={chosen}
                  onPress={() => choosePlace(chosen ? null : place.place_id)}
                />
              </View>
            );
          })}
        </View>
      ) : null}
      <View style={styles.filters}>
        {places.length > 1 ? (
          <ChipRow label={copy.venueFilter}>
            <Pill label={copy.allVenues} selected={filter.placeId === null} onPress={() => choosePlace(null)} />
            {places.map((place) => (
              <Pill
                key={place.place_id}
                label={shortName(place)}
                selected={place.place_id === filter.placeId}
                onPress={() => choosePlace(place.place_id)}
                style={styles.named}
              />
            ))}
          </ChipRow>
        ) : null}
        <ChipRow label={copy.starsFilter}>
          <Pill
            label={copy.allStars}
            selected={filter.stars === null}
            onPress={() => onChange({ ...filter, stars: null })}
            style={styles.short}
          />
          {[5, 4, 3, 2, 1].map((stars) => (
            <Pill
              key={stars}
              label={String(stars)}
              accessibilityLabel={copy.starsChip(stars)}
              after={<AppIcon name="star" size={14} color={stars === filter.stars ? colors.surface : colors.warning} />}
              selected={stars === filter.stars}
              onPress={() => onChange({ ...filter, stars })}
              style={styles.short}
              testID={`vorodaze-reviews-stars-${stars}`}
            />
          ))}
        </ChipRow>
        <Pill
          label={copy.onlyUnanswered(counted?.unanswered ?? 0)}
          selected={filter.unanswered}
          onPress={() => onChange({ ...filter, unanswered: !filter.unanswered })}
          style={styles.alone}
          testID="vorodaze-reviews-unanswered"
        />
      </View>
    </>
  );
}

/**
 * The group already carries the label for screen readers, so the visible text is hidden from them
 * and not read twice.
 */
function ChipRow({ label, children }: { label: string; children: ReactNode }) {
  // With side navigation the label stands beside the chips, otherwise in a group above them.
  const { sideNav } = useLayout();
  return (
    <View role="group" aria-label={label} style={sideNav ? styles.row : formStyles.group}>
      <Text aria-hidden style={[formStyles.groupLabel, sideNav && styles.caption]}>
        {label}
      </Text>
      <View style={[formStyles.wrap, sideNav && styles.chips]}>{children}</View>
    </View>
  );
}

/**
 * The negative margin takes back the cells' padding at the outer edges, so the cards line up with
 * the rows below. The caption's minimum width lets the chips of several rows start at one edge, as
 * long as the labels fit in it.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: "row", flexWrap: "wrap", margin: -spacing.xs },
  cell: { padding: spacing.xs },
  filters: { gap: spacing.md },
  row: { flexDirection: "row", gap: spacing.sm },
  caption: { minWidth: 76, lineHeight: 44 },
  chips: { flex: 1 },
  named: { maxWidth: "100%" },
  short: { paddingHorizontal: spacing.sm, minWidth: 44 },
  alone: { alignSelf: "flex-start" },
});
