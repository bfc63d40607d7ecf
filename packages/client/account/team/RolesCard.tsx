import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { VenueRole } from "../../core/api/session";
import { AppIcon } from "../../ui/AppIcon";
import { Chip } from "../../ui/Chip";
import { NoteText } from "../../ui/NoteText";
import { Surface } from "../../ui/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { ROLE_SECTIONS } from "../../vorodaze/roles";
import type { TeamTexts } from "./vorodazeTeamCopy";

const EXPLAINED: readonly VenueRole[] = ["owner", "manager", "hostess"];

/** Tells what each role may open. */
export function RolesCard({ copy }: { copy: TeamTexts }) {
  const [shown, setShown] = useState<VenueRole>("hostess");
  return (
    <Surface title={copy.rolesTitle}>
      <View accessibilityRole="radiogroup" accessibilityLabel={copy.rolesTitle} style={styles.chips}>
        {EXPLAINED.map((role) => (
          <Chip key={role} label={copy.roles[role]} selected={role === shown} onPress={() => setShown(role)} />
        ))}
      </View>
      <View accessibilityLiveRegion="polite" style={styles.sections}>
        {ROLE_SECTIONS[shown].map((section) => (
          <View key={section} style={styles.section}>
            <AppIcon name="check" size={20} color={colors.accent} />
            <Text style={[textStyle("body"), styles.label]}>{copy.sections[section]}</Text>
          </View>
        ))}
      </View>
      <NoteText>{copy.rolesNote}</NoteText>
    </Surface>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  sections: { gap: spacing.sm },
  section: { flexDirection: "row", gap: spacing.sm },
  label: { flex: 1 },
});
