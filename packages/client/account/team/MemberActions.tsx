import { StyleSheet, View } from "react-native";
import type { TeamMember } from "../../core/api/team";
import { spacing } from "../../ui/tokens";
import { TextAction } from "../kit";
import type { TeamTexts } from "./vorodazeTeamCopy";

type MemberActionsProps = {
  member: TeamMember;
  copy: TeamTexts;
  busy: boolean;
  onReissue: () => void;
  /** left out for roles that stay as they are */
  onEdit?: () => void;
  onDisable: () => void;
};

export function MemberActions({ member, copy, busy, onReissue, onEdit, onDisable }: MemberActionsProps) {
  const action = (label: "change" | "newLink" | "restore" | "disable", onPress: () => void) => (
    <TextAction
      danger={label === "disable"}
      label={copy[label]}
      accessibilityLabel={copy[`${label}For`](member.name)}
      disabled={busy}
      onPress={onPress}
    />
  );
  return (
    <View style={styles.actions}>
      {member.status === "disabled" ? (
        action("restore", onReissue)
      ) : (
        <>
          {onEdit ? action("change", onEdit) : null}
          {action("newLink", onReissue)}
          {action("disable", onDisable)}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The labels stand in the middle of tall press areas, which take part of the card's own margin.
  actions: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.xxl, marginVertical: -spacing.sm },
});
