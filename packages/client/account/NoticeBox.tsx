/*
 * Draws an icon beside the caller's content in a softly coloured box that is also a polite live
 * region.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AppIcon } from "../ui/AppIcon";
import type { IconName } from "../ui/iconGlyphs";
import { colors, radii, spacing } from "../ui/tokens";

/**
 * Without an `icon` the box shows a check mark, so news that isn't a success needs its own.
 */
type NoticeBoxProps = { icon?: IconName; testID?: string; children: ReactNode };

/** Tells what has happened; read out when the reader pauses. */
export function NoticeBox({ icon = "check-circle", testID, children }: NoticeBoxProps) {
  return (
    <View accessibilityLiveRegion="polite" testID={testID} style={styles.box}>
      <AppIcon name={icon} color={colors.accent} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

/**
 * `flex: 1` gives the content the width left by the icon, so long text wraps beside it.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.control,
    backgroundColor: colors.accentSoft,
  },
  texts: { flex: 1, gap: spacing.sm },
});
