/*
 * Draws one member of the team and the controls that fit the member's role and status. The state
 * `open` chooses what stands in the controls area: the actions, the editor or the question before
 * disabling. The card writes nothing itself: a confirmed choice first closes the open part and
 * then goes up through the callbacks. An owner's card has no controls at all.
 */
import { useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { TeamBranch, TeamMember, TeamMemberChange } from "../../core/api/team";
import type { Locale } from "../../core/i18n/locale";
import { formatServingTime } from "../../core/time/almaty";
import { focusView } from "../../ui/focus";
import { Badge } from "../../ui/text/Badge";
import { Surface } from "../../ui/text/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { branchLabels } from "./branchLabels";
import { DisableQuestion } from "./DisableQuestion";
import { GIVEN_ROLES } from "./givenRoles";
import { MemberActions } from "./MemberActions";
import { MemberEditor } from "./MemberEditor";
import type { TeamTexts } from "./vorodazeTeamCopy";

type MemberCardProps = {
  member: TeamMember;
  branches: readonly TeamBranch[];
  copy: TeamTexts;
  locale: Locale;
  /**
   * Comes from the list and is the same for all its cards, so a write on one member holds back the
   * buttons of the others too.
   */
  busy: boolean;
  /** its editor or its question has opened or closed */
  onTurn: () => void;
  /**
   * Serves two buttons of `MemberActions`: a new link for a member with access, and restoring a
   * disabled one.
   */
  onReissue: () => void;
  onChange: (change: TeamMemberChange) => void;
  onDisable: () => void;
};

/**
 * A role outside `GIVEN_ROLES` leaves `role` undefined. Then no edit action is offered, and the
 * actions are drawn even if `open` says "editor". Resetting `open` during render is sound because
 * the condition turns false at once, so the repeated render does not set it again.
 */
export function MemberCard(props: MemberCardProps) {
  const { member, branches, copy, locale, busy, onTurn, onReissue, onChange, onDisable } = props;
  // One value for both parts, so the editor and the question can never be open together; null
  // means the actions are shown.
  const [open, setOpen] = useState<"editor" | "question" | null>(null);
  const controls = useRef<View>(null);
  const { name, status } = member;
  // Somebody else has turned the access off meanwhile.
  if (open && status === "disabled") setOpen(null);
  // An accountant's role stays as it is.
  const role = GIVEN_ROLES.find((given) => given === member.venue_role);

  // The pressed button goes, and would take the keyboard's focus with it.
  const turnTo = (next: typeof open) => {
    // Every opening and closing goes through here, so the parent hears of each turn and the focus
    // is moved each time.
    setOpen(next);
    onTurn();
    // The focus goes to the wrapper, which stays mounted while its content is swapped. A ref on
    // one of the buttons would be empty after the turn.
    focusView(controls);
  };

  return (
    <Surface testID={`team-member-${member.id}`} style={status === "disabled" && styles.disabled}>
      <View style={styles.texts}>
        <View style={styles.top}>
          <Text style={[textStyle("heading", colors.ink, "700"), styles.name]}>
            {member.me ? `${name} (${copy.me})` : name}
          </Text>
          {member.me ? null : (
            <Badge
              plate={status === "active" ? "fine" : "warn"}
              label={
                status === "invited" && member.invite_expires_at
                  ? copy.invitedUntil(formatServingTime(member.invite_expires_at, locale))
                  : copy.status[status]
              }
            />
          )}
        </View>
        <Text style={textStyle("body")}>
          {copy.memberLine(
            copy.roles[member.venue_role] ?? member.venue_role,
            branchLabels(member.place_ids, branches),
          )}
        </Text>
        <Text selectable style={textStyle("meta", colors.muted)}>
          {member.email}
        </Text>
      </View>
      {member.venue_role === "owner" ? null : (
        <View ref={controls}>
          {open === "editor" && role ? (
            <MemberEditor
              role={role}
              branchIds={member.place_ids}
              branches={branches}
              copy={copy}
              busy={busy}
              onSave={(change) => {
                // The editor closes before the write has an outcome. If the write fails, the
                // choices are gone, and opening the editor again starts from the member's stored
                // role and branches.
                turnTo(null);
                onChange(change);
              }}
              onCancel={() => turnTo(null)}
            />
          ) : open === "question" ? (
            <DisableQuestion
              name={name}
              copy={copy}
              busy={busy}
              onDisable={() => {
                // Closing first brings the actions back, and they stay disabled through `busy`
                // while the write runs.
                turnTo(null);
                onDisable();
              }}
              onKeep={() => turnTo(null)}
            />
          ) : (
            <MemberActions
              member={member}
              copy={copy}
              busy={busy}
              onReissue={onReissue}
              onEdit={role && (() => turnTo("editor"))}
              onDisable={() => turnTo("question")}
            />
          )}
        </View>
      )}
    </Surface>
  );
}

/**
 * `flexShrink` on the name lets a long one narrow and wrap within the row.
 */
const styles = StyleSheet.create({
  disabled: { backgroundColor: colors.surfaceSecondary },
  texts: { gap: spacing.xs },
  top: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: spacing.md,
    rowGap: spacing.xs,
  },
  name: { flexShrink: 1 },
});
