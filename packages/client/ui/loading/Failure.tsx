/*
 * Shows an error text beside an alert icon, and a button below it when an action is given. The
 * text is marked as an assertive alert, so that a screen reader speaks it right away.
 */
import { StyleSheet, Text, View } from "react-native";
import { CompactButton } from "../buttons/CompactButton";
import { AppIcon } from "../icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../tokens";

type FailureProps = {
  text: string;
  /**
   * Handed whole to the button; the caller keeps track of `busy`.
   */
  action?: { label: string; onPress: () => void; busy?: boolean };
  testID?: string;
};

/** Says what went wrong, with at most one way out. */
export function Failure({ text, action, testID }: FailureProps) {
  return (
    <View testID={testID} style={styles.plate}>
      <View style={styles.row}>
        <AppIcon name="alert-circle-outline" color={colors.danger} />
        <Text accessibilityRole="alert" accessibilityLiveRegion="assertive" style={[textStyle("body"), styles.text]}>
          {text}
        </Text>
      </View>
      {action ? <CompactButton tone="light" {...action} /> : null}
    </View>
  );
}

/**
 * The text takes the width left by the icon and wraps there.
 */
const styles = StyleSheet.create({
  plate: {
    alignItems: "flex-start",
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.control,
    backgroundColor: colors.dangerSoft,
  },
  row: { flexDirection: "row", gap: spacing.md },
  text: { flex: 1 },
});
