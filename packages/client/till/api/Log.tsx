/*
 * Shows finished lines of text as a labelled group that can be selected line by line, or a note
 * when there are none.
 */
import { StyleSheet, Text, View } from "react-native";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { Note } from "../kit/kit";

export function Log({ label, lines, empty }: { label: string; lines: string[] | undefined; empty: string }) {
  // Covers a missing list as well as an empty one, so the labelled group is not drawn without
  // content.
  if (!lines?.length) return <Note>{empty}</Note>;
  return (
    <View role="group" aria-label={label} style={styles.log}>
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: calls have no id, and two may read the same
        <Text key={index} selectable style={textStyle("meta")}>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  log: { gap: spacing.sm, padding: spacing.md, borderRadius: radii.inner, backgroundColor: colors.background },
});
