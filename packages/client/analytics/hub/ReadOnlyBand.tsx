/*
 * Shows the read-only notice of the reports in the frame's language, beside an info icon. It
 * checks nothing itself, so whoever mounts it decides when it applies.
 */
import { StyleSheet, Text, View } from "react-native";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import type { AnalyticsFrame } from "../kit/frame";
import { reportsWords } from "./copy/reportsCopy";

export function ReadOnlyBand({ frame }: { frame: AnalyticsFrame }) {
  return (
    <View style={styles.band} testID="reports-read-only">
      <SoftIcon name="info" size={22} />
      <Text style={styles.text}>{reportsWords(frame).readOnly}</Text>
    </View>
  );
}

/**
 * `flex: 1` limits the text to the width left by the icon, so long wording wraps inside the band.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.sky,
  },
  text: { ...textStyle("meta"), flex: 1 },
});
