/*
 * Draws a round question mark that can be pressed, with a touch area larger than the plate one
 * sees.
 */
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, textStyle } from "../../../ui/tokens";

export type HelpTarget = { label: string; onPress: () => void; testID?: string };

/**
 * The drawn text is a bare "?", so `label` has to tell a screen reader what the help is about.
 */
export function HelpButton({ label, onPress, testID }: HelpTarget) {
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={styles.target}
    >
      <View style={styles.plate}>
        <Text style={styles.mark}>?</Text>
      </View>
    </FocusPressable>
  );
}

/**
 * A margin of -7 on both sides takes 14 from the target's 44 and leaves 30, the plate's own size.
 * Change the three numbers together.
 */
const styles = StyleSheet.create({
  // The finger gets its 44 points without the row growing.
  target: {
    width: 44,
    height: 44,
    margin: -7,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
  },
  plate: {
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.surfaceTertiary,
  },
  mark: textStyle("meta", colors.muted, "800"),
});
