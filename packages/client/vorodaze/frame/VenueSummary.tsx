import { Image, StyleSheet, Text, View } from "react-native";
import type { MyPlace } from "../../core/api/venues";
import { resolveApiUrl } from "../../core/http/endpoints";
import { heading } from "../../ui/a11y";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { ShellTexts } from "../shellCopy";
import { avatarPath } from "./venueName";

type VenueSummaryProps = { place: MyPlace; copy: ShellTexts; level: 1 | 2 };

export function VenueSummary({ place, copy, level }: VenueSummaryProps) {
  // On the narrowest phones the name needs the room more.
  const cramped = useLayout().width < 360;
  const photo = place.photo_urls?.[0];
  const branches = place.branches_count ?? 1;
  const details = [place.branch_title, branches > 1 ? copy.branches(branches) : null].filter(Boolean).join(" · ");
  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.avatar, cramped && styles.gone]}>
        {photo ? (
          <Image source={{ uri: resolveApiUrl(avatarPath(photo)) }} style={styles.photo} />
        ) : (
          <SoftIcon name="restaurant" size={28} />
        )}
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
  photo: { width: 44, height: 44 },
  texts: { flexShrink: 1 },
  name: textStyle("heading"),
  details: textStyle("meta", colors.muted),
});
