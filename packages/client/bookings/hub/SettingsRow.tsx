import type { ReactNode } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { joined } from "../../core/format/joined";
import { blocked } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle, tileRadius } from "../../ui/tokens";

type SettingsRowProps = {
  /** drawn on the tile at the start of the row */
  icon: ReactNode;
  label: string;
  note?: string | null;
  noteID?: string;
  /** for a note that asks for something to be done */
  alarming?: boolean;
  /** said after the note */
  spoken?: string;
  /** between the texts and the chevron */
  mark?: ReactNode;
  /** for a row that opens no page */
  danger?: boolean;
  busy?: boolean;
  onPress: () => void;
  testID?: string;
};

export function SettingsRow(props: SettingsRowProps) {
  const { icon, label, note, noteID, alarming, spoken, mark, danger, busy = false, onPress, testID } = props;
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={joined([label, note, spoken], ". ")}
      accessibilityState={{ disabled: busy, busy }}
      onPress={onPress}
      {...blocked(false, busy)}
      style={[styles.row, busy && styles.busy]}
      testID={testID}
    >
      <View style={styles.tile}>{icon}</View>
      <View style={styles.texts}>
        <Text style={[styles.label, danger && styles.danger]}>{label}</Text>
        {note ? (
          <Text style={[styles.note, alarming && styles.alarming]} testID={noteID}>
            {note}
          </Text>
        ) : null}
      </View>
      {busy ? <ActivityIndicator color={colors.muted} /> : mark}
      {danger ? null : <AppIcon name="chevron-right" size={20} color={colors.muted} />}
    </FocusPressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    paddingVertical: spacing.sm - 2,
    paddingHorizontal: spacing.sm - 2,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  busy: { opacity: 1 }, // the phone dims what takes no presses, and the spinner with it
  tile: {
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: tileRadius(44),
    backgroundColor: colors.surfaceSecondary,
  },
  texts: { flex: 1 },
  label: textStyle("body"),
  danger: { color: colors.danger },
  note: textStyle("meta", colors.muted),
  alarming: { color: colors.danger, fontWeight: "600" },
});
