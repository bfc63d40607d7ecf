/*
 * Lets the reader pick a role and lists the sections that `ROLE_SECTIONS` gives for it. The choice
 * lives in this card alone and changes no member. The list sits in a polite live region, so a
 * screen reader can announce it after a pick.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { VenueRole } from "../../core/api/session";
import { Chip } from "../../ui/fields/Chip";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { spacing } from "../../ui/tokens";
import { ROLE_SECTIONS } from "../../vorodaze/roles";
import { PointList } from "../PointList";
import type { TeamTexts } from "./vorodazeTeamCopy";

/**
 * The order here is the order of the chips. A role left out cannot be picked, so its sections are
 * not listed.
 */
const EXPLAINED: readonly VenueRole[] = ["owner", "manager", "hostess"];

/** Tells what each role may open. */
export function RolesCard({ copy }: { copy: TeamTexts }) {
  // The starting role has to be one of `EXPLAINED`, or no chip would be marked at first.
  const [shown, setShown] = useState<VenueRole>("hostess");
  return (
    <Surface title={copy.rolesTitle}>
      <View accessibilityRole="radiogroup" accessibilityLabel={copy.rolesTitle} style={styles.chips}>
        {EXPLAINED.map((role) => (
          <Chip key={role} label={copy.roles[role]} selected={role === shown} onPress={() => setShown(role)} />
        ))}
      </View>
      <View accessibilityLiveRegion="polite">
        <PointList icon="check" points={ROLE_SECTIONS[shown].map((section) => copy.sections[section])} />
      </View>
      <NoteText>{copy.rolesNote}</NoteText>
    </Surface>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
});
