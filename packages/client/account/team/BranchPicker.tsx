/*
 * Lists branches as checkboxes under a heading, with a hint below. The choice belongs to the
 * parent: a press sends a complete new list of ids through onChange, and the ticks change only
 * once that list comes back as `chosen`.
 */
import { StyleSheet, Text, View } from "react-native";
import type { TeamBranch } from "../../core/api/team";
import { toggled } from "../../core/toggled";
import { OptionRow } from "../../ui/fields/OptionRow";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { branchLabel } from "./branchLabels";
import type { TeamTexts } from "./vorodazeTeamCopy";

type BranchPickerProps = {
  branches: readonly TeamBranch[];
  /**
   * Read-only, so a change has to arrive as a new array.
   */
  chosen: readonly string[];
  onChange: (ids: string[]) => void;
  copy: TeamTexts;
};

export function BranchPicker({ branches, chosen, onChange, copy }: BranchPickerProps) {
  // Works from the `chosen` of the current render, so the parent has to pass the new list back
  // before the next press can build on it.
  const toggle = (id: string) => onChange(toggled(chosen, id));
  return (
    <View role="group" accessibilityLabel={copy.branches} style={styles.picker}>
      <Text style={textStyle("meta", colors.ink, "700")}>{copy.branches}</Text>
      <View>
        {branches.map((branch) => (
          <OptionRow
            key={branch.id}
            kind="checkbox"
            label={branchLabel(branch)}
            checked={chosen.includes(branch.id)}
            onPress={() => toggle(branch.id)}
            style={styles.row}
          />
        ))}
      </View>
      <NoteText>{copy.branchesHint}</NoteText>
    </View>
  );
}

/**
 * The minimum height keeps a row with a short label easy to press.
 */
const styles = StyleSheet.create({
  picker: { gap: spacing.xs },
  row: { minHeight: 44 },
});
