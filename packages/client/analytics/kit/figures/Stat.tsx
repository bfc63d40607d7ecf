/*
 * Draws a figure over its label on a tile, either to be read or to be pressed. Both forms share
 * the tile's styles, but `Stat` builds its spoken text from label and value, while `StatButton` is
 * given one in `said` and leaves the chosen state to its parent.
 */
import { StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { tabular } from "../kit";
import { spoken } from "../parts/spoken";

type Figure = { label: string; value: string; testID?: string };

/** A figure on a grey tile; `roomy` ones stand two to a row. */
export function Stat({ label, value, roomy, testID }: Figure & { roomy?: boolean }) {
  return (
    <View {...spoken(`${label}: ${value}`)} testID={testID} style={[styles.tile, roomy && styles.roomy]}>
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

export function StatButton({
  label,
  value,
  said,
  on,
  onPress,
  testID,
}: Figure & { said: string; on: boolean; onPress: () => void }) {
  return (
    <FocusPressable
      {...selectionButton(on)}
      accessibilityLabel={said}
      onPress={onPress}
      testID={testID}
      style={[styles.tile, on && styles.on]}
    >
      <Text style={styles.value}>{value}</Text>
      <Text style={styles.label}>{label}</Text>
    </FocusPressable>
  );
}

/**
 * The tile has its border of 2 even when it can't be seen, so that `on` changes only colours and
 * nothing shifts. In a wrapping row a basis of 45% lets two `roomy` tiles share a line, and the
 * minimum of 120 puts them one below the other where the row is too narrow.
 */
const styles = StyleSheet.create({
  tile: {
    minWidth: 72,
    maxWidth: "100%",
    flexGrow: 1,
    paddingHorizontal: spacing.md - 2,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surfaceSecondary,
  },
  roomy: { minWidth: 120, flexBasis: "45%", flexShrink: 1 },
  on: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  value: { ...textStyle("heading", colors.ink, "700"), ...tabular },
  label: textStyle("tileLabel", colors.muted, "400"),
});
