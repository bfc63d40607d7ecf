/*
 * Shows an error text beside an alert icon. The text is an assertive live region with the alert
 * role, so that a screen reader announces it when it appears.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";

export function ErrorBanner({ text }: { text: string }) {
  return (
    <View style={styles.banner}>
      <AppIcon name="alert-circle" size={18} color={colors.danger} style={styles.icon} />
      <Text accessibilityRole="alert" accessibilityLiveRegion="assertive" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The text's flex of 1 makes a long message wrap beside the icon.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.control,
    backgroundColor: colors.dangerSoft,
  },
  icon: { marginTop: 2 },
  text: { ...textStyle("body"), flex: 1 },
});
