/*
 * Renders the card in which a venue is chosen: an optional search field, the matching venues and a
 * close button. The search text lives here and narrows `venue.places` on each render, while
 * choosing and closing are reported through callbacks. The card holds no open state; the parent
 * mounts and unmounts it, which also clears the search.
 */
import { useState } from "react";
import { ScrollView, type StyleProp, StyleSheet, Text, TextInput, View, type ViewStyle } from "react-native";
import type { Locale } from "../../core/i18n/locale";
import { selectionButton } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { FocusPressable } from "../../ui/buttons/press";
import { colors, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import type { ShellTexts } from "../shellCopy";
import type { VorodazeVenue } from "../vorodazeVenue";
import { findVenues, venueName } from "./venueName";

/** From this many venues on, the list can be searched. */
const SEARCHABLE = 8;

type VenueListProps = {
  venue: VorodazeVenue;
  copy: ShellTexts;
  locale: Locale;
  /** of the part that scrolls */
  maxHeight: number;
  /**
   * Applied after the card's own style, so the caller can set its position and width.
   */
  style?: StyleProp<ViewStyle>;
  onClose: () => void;
  /**
   * Called for the current venue as well, since its option stays pressable.
   */
  onChoose: (placeId: string) => void;
};

export function VenueList({ venue, copy, locale, maxHeight, style, onClose, onChoose }: VenueListProps) {
  // Starts empty, and an empty search matches every venue. Lists below the `SEARCHABLE` limit have
  // no field to change it, so they show everything: 7 venues give no field, 8 do.
  const [search, setSearch] = useState("");
  // Tracks the field's focus to colour its border, which stands in for the browser's outline that
  // the style removes.
  const [typing, setTyping] = useState(false);
  // Keeps the order of `venue.places`. No match leaves the array empty, and the "none found" text
  // replaces the list while the field stays in place for another try.
  const found = findVenues(venue.places, search, locale);
  return (
    <View style={[styles.card, style]} testID="vorodaze-venue-list">
      {venue.places.length >= SEARCHABLE ? (
        <TextInput
          autoFocus
          accessibilityLabel={copy.searchVenue}
          placeholder={copy.searchVenue}
          placeholderTextColor={colors.muted}
          value={search}
          onChangeText={setSearch}
          onFocus={() => setTyping(true)}
          onBlur={() => setTyping(false)}
          style={[styles.search, typing && styles.typing]}
        />
      ) : null}
      {found.length > 0 ? (
        <ScrollView keyboardShouldPersistTaps="handled" style={[styles.options, { maxHeight }]}>
          {found.map((place) => {
            // Compared by id, so the mark does not depend on both being the same object.
            const current = place.id === venue.place.id;
            return (
              <FocusPressable
                key={place.id}
                {...selectionButton(current)}
                accessibilityLabel={venueName(place)}
                onPress={() => onChoose(place.id)}
                style={[styles.option, current && styles.current]}
              >
                <Text numberOfLines={1} style={styles.name}>
                  {place.name}
                </Text>
                {place.branch_title ? (
                  <Text numberOfLines={1} style={styles.branch}>
                    {place.branch_title}
                  </Text>
                ) : null}
              </FocusPressable>
            );
          })}
        </ScrollView>
      ) : (
        <Text style={styles.none}>{copy.noVenueFound}</Text>
      )}
      <Button label={copy.closeVenues} variant="secondary" onPress={onClose} />
    </View>
  );
}

/**
 * `flexGrow: 0` lets a short list be as low as its options rather than stretch to `maxHeight`. The
 * field's text is 16 because Safari on iPhones zooms into focused fields with smaller text. The
 * transparent borders reserve their 2 pixels, so colouring one moves nothing.
 */
const styles = StyleSheet.create({
  card: {
    maxHeight: "100%",
    padding: spacing.md,
    gap: spacing.md,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  search: {
    ...textStyle("body"),
    fontSize: 16,
    minHeight: 48,
    paddingHorizontal: spacing.lg,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surfaceSecondary,
    outlineWidth: 0,
  },
  typing: { borderColor: colors.ink },
  options: { flexGrow: 0 },
  option: {
    minHeight: 52,
    justifyContent: "center",
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  current: { backgroundColor: colors.accentSoft },
  name: textStyle("body", colors.ink, "600"),
  branch: textStyle("meta", colors.muted),
  none: { ...textStyle("body", colors.muted), padding: spacing.md },
});
