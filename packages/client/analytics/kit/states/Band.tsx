/*
 * Draws a warning-coloured strip with an icon, a text with the alert role and, if an action is
 * given, a small button. It keeps no state of its own.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { QuietButton } from "../parts/buttons";

type BandProps = { text: string; action?: { label: string; onPress: () => void }; testID?: string };

export function Band({ text, action, testID }: BandProps) {
  return (
    <View testID={testID} style={styles.band}>
      <AppIcon name="information-outline" size={22} color={colors.warningText} />
      <Text accessibilityRole="alert" style={styles.text}>
        {text}
      </Text>
      {action ? <QuietButton onGrey small {...action} /> : null}
    </View>
  );
}

/**
 * The text grows to fill its line, which pushes the button to the far end; when the button wraps,
 * flex-end keeps it at that same side.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 1,
    borderColor: colors.warning,
    backgroundColor: colors.warningSoft,
  },
  // Below this width the button goes under the text.
  text: { ...textStyle("meta"), flexGrow: 1, flexShrink: 1, flexBasis: 150 },
});
