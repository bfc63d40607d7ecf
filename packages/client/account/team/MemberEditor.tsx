import { useState } from "react";
import { View } from "react-native";
import type { TeamBranch, TeamMemberChange } from "../../core/api/team";
import { Button } from "../../ui/Button";
import { formStyles } from "../formStyles";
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
  const [chosenRole, setChosenRole] = useState(role);
  const [chosenIds, setChosenIds] = useState([...branchIds]);
  const unchanged =
    chosenRole === role && chosenIds.length === branchIds.length && chosenIds.every((id) => branchIds.includes(id));
  return (
    <View style={formStyles.form}>
      <RolePicker value={chosenRole} onChange={setChosenRole} copy={copy} />
      <BranchPicker branches={branches} chosen={chosenIds} onChange={setChosenIds} copy={copy} />
      <View style={formStyles.actions}>
        <Button
          label={copy.save}
          disabled={busy || unchanged || chosenIds.length === 0}
          onPress={() => onSave({ venue_role: chosenRole, place_ids: chosenIds })}
          style={formStyles.action}
        />
        <Button variant="secondary" label={copy.cancel} onPress={onCancel} style={formStyles.action} />
      </View>
    </View>
  );
}
