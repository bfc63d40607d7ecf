/*
 * Shows the staff's message in a warning box under a fixed heading, with a hint on what follows
 * and room for extra content.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useEditorCopy } from "./copy/editorCopy";
import { Note } from "./kit";

/** Why the service's staff sent a request back. */
export function TeamNote({ text, children }: { text: string; children?: ReactNode }) {
  const copy = useEditorCopy();
  // The alert role lets screen readers announce the note when it appears; `children` come last,
  // after the hint.
  return (
    <View role="alert" style={styles.box}>
      <Text style={textStyle("meta", colors.warningText, "700")}>{copy.teamNote}</Text>
      <Text style={textStyle("body")}>{text}</Text>
      <Note text={copy.teamNoteHint} tone="warn" />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: spacing.sm, padding: spacing.lg, borderRadius: radii.control, backgroundColor: colors.warningSoft },
});
