/*
 * Shows the help for one topic in a sheet: its terms with their explanations, then a set-off block
 * on how to act. The words come from helpWords, so a topic in the frame's own words replaces the
 * shared one.
 */
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../../../ui/a11y";
import { colors, radii, spacing } from "../../../ui/tokens";
import type { AnalyticsFrame, HelpKey } from "../frame";
import { kit } from "../kit";
import { Sheet } from "../parts/Sheet";
import { helpWords } from "./help";

export function HelpSheet({ frame, topic, onClose }: { frame: AnalyticsFrame; topic: HelpKey; onClose: () => void }) {
  // Each term serves as the React key of its entry, so terms within one topic must differ.
  const { title, items, act } = helpWords(frame, topic);
  return (
    <Sheet title={title} close={frame.copy.close} onClose={onClose} testID="analytics-help">
      {items.map(([term, explanation]) => (
        <View key={term}>
          <Text {...heading(3)} style={kit.strong}>
            {term}
          </Text>
          <Text style={kit.body}>{explanation}</Text>
        </View>
      ))}
      {/* The keyboard's way to the end of a long text. */}
      <View tabIndex={0} style={styles.act}>
        <Text {...heading(3)} style={kit.subhead}>
          {frame.copy.help.act}
        </Text>
        <Text style={kit.body}>{act}</Text>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  act: { gap: spacing.xs, padding: spacing.md, borderRadius: radii.control, backgroundColor: colors.surface },
});
