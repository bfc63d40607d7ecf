/*
 * Shows a comparison as a line of text, led by a small round sign when it has a direction.
 * `ComparisonLine` decides from `kind` whether a sign is due, and `Trend` takes its look from
 * `TRENDS`.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors, radii, textStyle } from "../../../ui/tokens";
import type { ComparisonPhrase } from "../comparisons";

const TRENDS = {
  up: { mark: "↑", fill: colors.accent, color: colors.surface },
  down: { mark: "↓", fill: colors.danger, color: colors.surface },
  same: { mark: "=", fill: colors.surfaceTertiary, color: colors.ink },
};

export function ComparisonLine({ kind, text, testID }: ComparisonPhrase & { testID?: string }) {
  // Other kinds have no entry in `TRENDS`, and `Trend` would fail on them, so they get muted text
  // alone.
  const marked = kind === "up" || kind === "down" || kind === "same";
  return (
    <View testID={testID} style={styles.line}>
      {marked ? <Trend kind={kind} /> : null}
      <Text style={[textStyle("meta", marked ? colors.ink : colors.muted), styles.text]}>{text}</Text>
    </View>
  );
}

/**
 * Hidden from screen readers, so the words beside it must tell the direction too. The sign ignores
 * the font scale because its circle stays 18 wide.
 */
export function Trend({ kind }: { kind: keyof typeof TRENDS }) {
  const { mark, fill, color } = TRENDS[kind];
  return (
    <View aria-hidden style={[styles.trend, { backgroundColor: fill }]}>
      <Text allowFontScaling={false} style={textStyle("tileLabel", color, "800")}>
        {mark}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", gap: 6 },
  text: { flexShrink: 1 },
  trend: { width: 18, height: 18, alignItems: "center", justifyContent: "center", borderRadius: radii.pill },
});
