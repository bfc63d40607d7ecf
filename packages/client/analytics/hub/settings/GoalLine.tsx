/*
 * Shows the monthly goal as a bar with a sentence, and opens the sheet for changing it. What
 * appears depends on the loaded settings: nothing without access, a plain bar for somebody who may
 * only look, a pressable bar for an editor, and a button for setting a goal when there is no
 * progress to tell. The sheet receives the goal from the same settings, so both follow one source.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { reportsWords } from "../copy/reportsCopy";
import { GoalSheet } from "./GoalSheet";
import { goalText } from "./settingsRules";
import { useReportSettings } from "./useReportSettings";

/** How far the month has come towards its goal, or the way to set one. */
export function GoalLine({ frame }: { frame: AnalyticsFrame }) {
  const words = reportsWords(frame).goal;
  const settings = useReportSettings(frame, true).data;
  const [editing, setEditing] = useState(false);
  // Covers settings that haven't arrived, a missing goal and closed access alike. It comes after
  // the hooks, which must run on each render.
  if (!settings?.goal?.access?.open) return null;

  const { goal } = settings;
  // Null when the goal has no percentage; that, not goal_minor, decides between the bar and the
  // button.
  const text = goalText(words, goal);
  const edit = () => setEditing(true);
  // Stays null without a text, so a reader who can't edit sees nothing instead of an empty bar.
  const progress = text && <Progress percent={goal.percent ?? 0} text={text} />;
  // Editing needs an explicit true; a missing can_edit counts as no.
  if (settings.can_edit !== true) return progress;
  return (
    <>
      {text ? (
        <FocusPressable
          accessibilityRole="button"
          accessibilityLabel={`${text} ${words.edit}`}
          onPress={edit}
          testID="reports-goal"
          style={styles.press}
        >
          {progress}
        </FocusPressable>
      ) : (
        <View style={kit.wrapRow}>
          <QuietButton small label={words.set} onPress={edit} testID="reports-goal-set" />
        </View>
      )}
      {editing && <GoalSheet frame={frame} goal={goal} onClose={() => setEditing(false)} />}
    </>
  );
}

/**
 * The width is held between 0 and 100, so a goal at 130% fills the track while the sentence still
 * says 130%. The bar is hidden from screen readers because the sentence carries the same news.
 */
function Progress({ percent, text }: { percent: number; text: string }) {
  return (
    <View style={styles.progress}>
      <View aria-hidden style={styles.track}>
        <View style={[styles.fill, { width: `${Math.max(0, Math.min(100, percent))}%` }]} />
      </View>
      <Text style={textStyle("meta")} testID="reports-goal-line">
        {text}
      </Text>
    </View>
  );
}

/**
 * The track clips its content, which keeps a very short fill inside the rounded ends.
 */
const styles = StyleSheet.create({
  press: {
    minHeight: 44,
    margin: -6,
    padding: spacing.xs,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  progress: { gap: spacing.sm },
  track: { height: 8, overflow: "hidden", borderRadius: radii.pill, backgroundColor: colors.surfaceTertiary },
  fill: { height: 8, borderRadius: radii.pill, backgroundColor: colors.accent },
});
