import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors, radii, spacing } from "../../ui/tokens";

/** Asks before an answer that the guest will feel. */
export function QuestionBox({ testID, children }: { testID: string; children: ReactNode }) {
  return (
    <View testID={testID} style={styles.box}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: spacing.sm, padding: spacing.md, borderRadius: radii.control, backgroundColor: colors.warningSoft },
});
