import { StyleSheet, View } from "react-native";
import { FocusPressable } from "../buttons/press";
import { TouchReach } from "../buttons/TouchReach";
import { colors, radii, shadows, spacing } from "../tokens";

export type TavoSwitchProps = {
  value: boolean;
  onChange: (value: boolean) => void;
  label: string;
  disabled?: boolean;
  testID?: string;
};

/** A switch without a text of its own; the label is spoken. */
export function TavoSwitch({ value, onChange, label, disabled = false, testID }: TavoSwitchProps) {
  return (
    <FocusPressable
      accessibilityRole="switch"
      accessibilityLabel={label}
      accessibilityState={{ checked: value, disabled }}
      disabled={disabled}
      hitSlop={spacing.sm}
      testID={testID}
      onPress={() => onChange(!value)}
      style={[styles.track, value && styles.on]}
    >
      <TouchReach by={spacing.sm} />
      <View style={styles.knob} />
    </FocusPressable>
  );
}

const styles = StyleSheet.create({
  track: {
    width: 52,
    height: 32,
    flexShrink: 0,
    alignItems: "flex-start",
    justifyContent: "center",
    // With the border, which keeps the ring from moving the knob, five points on every side of it.
    paddingHorizontal: 3,
    borderWidth: 2,
    borderColor: "transparent",
    borderRadius: radii.pill,
    backgroundColor: colors.surfaceTertiary,
  },
  on: { alignItems: "flex-end", backgroundColor: colors.accent },
  knob: { width: 22, height: 22, borderRadius: radii.pill, backgroundColor: colors.surface, ...shadows.card },
});
