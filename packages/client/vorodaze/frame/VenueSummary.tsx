/*
 * Draws a venue's photo, its name as a heading and, if there is anything to say, a line with its
 * branch and number of branches. It keeps no state, and the heading level comes from the caller,
 * who knows what other titles the page has.
 */
import { StyleSheet, Text, View } from "react-native";
import type { MyPlace } from "../../core/api/venues";
import { heading } from "../../ui/a11y";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { ShellTexts } from "../shellCopy";
import { VenuePhoto } from "./VenuePhoto";

type VenueSummaryProps = { place: MyPlace; token: string; copy: ShellTexts; level: 1 | 2 };

export function VenueSummary({ place, token, copy, level }: VenueSummaryProps) {
  // On the narrowest phones the name needs the room more.
  const cramped = useLayout().width < 360;
  // The first photo, or undefined when the list is missing or empty. It is also the `key` of
  // `VenuePhoto`, so a new photo starts without the old one's failure.
  const photo = place.photo_urls?.[0];
  // A missing count is taken as one branch, which is not worth mentioning.
  const branches = place.branches_count ?? 1;
  // A branch title with 3 branches gives both parts joined by a dot; a count of 1 leaves the title
  // alone. With neither, the result is an empty string and the line is not drawn.
  const details = [place.branch_title, branches > 1 ? copy.branches(branches) : null].filter(Boolean).join(" · ");
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.avatar, cramped && styles.gone]}>
        <VenuePhoto key={photo} photo={photo} token={token} />
      </View>
      <View style={styles.texts}>
        <Text {...heading(level)} numberOfLines={1} style={styles.name}>
          {place.name}
        </Text>
        {details ? (
          <Text numberOfLines={1} style={styles.details}>
            {details}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: spacing.md },
  avatar: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: radii.control,
    backgroundColor: colors.surfaceTertiary,
  },
  gone: { display: "none" },
  texts: { flexShrink: 1 },
  name: textStyle("heading"),
  details: textStyle("meta", colors.muted),
});
