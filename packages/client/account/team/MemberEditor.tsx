/*
 * Edits a private draft of a member's role and branches. The pickers change only the draft, and
 * nothing leaves the editor until save hands both values to `onSave`; cancelling passes nothing
 * on.
 */
import { useState } from "react";
import { View } from "react-native";
import type { TeamBranch, TeamMemberChange } from "../../core/api/team";
import { ActionPair } from "../ActionPair";
import { cardStyles } from "../cardStyles";
import { BranchPicker } from "./BranchPicker";
import type { GivenRole } from "./givenRoles";
import { RolePicker } from "./RolePicker";
import type { TeamTexts } from "./vorodazeTeamCopy";

type MemberEditorProps = {
  role: GivenRole;
  branchIds: readonly string[];
  branches: readonly TeamBranch[];
  copy: TeamTexts;
  busy: boolean;
  onSave: (change: TeamMemberChange) => void;
  onCancel: () => void;
};

export function MemberEditor({ role, branchIds, branches, copy, busy, onSave, onCancel }: MemberEditorProps) {
  // The props seed the draft on mount only. If the member is read again while the editor is open,
  // the choices stay, but `unchanged` is then measured against the new props.
  const [chosenRole, setChosenRole] = useState(role);
  const [chosenIds, setChosenIds] = useState([...branchIds]);
  // The order of branches does not count: stored ["a", "b"] and chosen ["b", "a"] have equal
  // lengths and the same ids, so save stays disabled. This relies on ids not repeating within a
  // list.
  const unchanged =
    chosenRole === role && chosenIds.length === branchIds.length && chosenIds.every((id) => branchIds.includes(id));
  return (
    <View style={cardStyles.parts}>
      <RolePicker value={chosenRole} onChange={setChosenRole} copy={copy} />
      <BranchPicker branches={branches} chosen={chosenIds} onChange={setChosenIds} copy={copy} />
      <ActionPair
        main={{
          label: copy.save,
          disabled: busy || unchanged || chosenIds.length === 0,
          // Both fields are sent even when only one differs.
          onPress: () => onSave({ venue_role: chosenRole, place_ids: chosenIds }),
        }}
        other={{ label: copy.cancel, onPress: onCancel }}
      />
    </View>
  );
}
