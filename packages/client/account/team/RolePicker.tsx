/*
 * Offers the roles in `GIVEN_ROLES` as a group of chips, with a note on what the chosen one can
 * do. It keeps no state: a press goes out through `onChange`, and the mark and the note move only
 * when the parent passes the new `value` back.
 */
import { StyleSheet, Text, View } from "react-native";
import { Chip } from "../../ui/fields/Chip";
import { NoteText } from "../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { GIVEN_ROLES, type GivenRole } from "./givenRoles";
import type { TeamTexts } from "./vorodazeTeamCopy";

type RolePickerProps = { value: GivenRole; onChange: (role: GivenRole) => void; copy: TeamTexts };

/**
 * A role added to `GIVEN_ROLES` appears here by itself, but needs its texts in both `copy.roles`
 * and `copy.roleCan`.
 */
export function RolePicker({ value, onChange, copy }: RolePickerProps) {
  return (
    <View style={styles.picker}>
      <Text style={textStyle("meta", colors.ink, "700")}>{copy.role}</Text>
      <View accessibilityRole="radiogroup" accessibilityLabel={copy.role} style={styles.chips}>
        {GIVEN_ROLES.map((role) => (
          <Chip key={role} label={copy.roles[role]} selected={role === value} onPress={() => onChange(role)} />
        ))}
      </View>
      <NoteText>{copy.roleCan[value]}</NoteText>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: spacing.sm },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
});
