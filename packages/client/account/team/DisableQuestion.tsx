import { Text, View } from "react-native";
import { CompactButton } from "../../ui/CompactButton";
import { textStyle } from "../../ui/tokens";
import { formStyles } from "../formStyles";
import { DangerButton } from "../kit";
import type { TeamTexts } from "./vorodazeTeamCopy";

type DisableQuestionProps = {
  name: string;
  copy: TeamTexts;
  busy: boolean;
  onDisable: () => void;
  onKeep: () => void;
};

export function DisableQuestion({ name, copy, busy, onDisable, onKeep }: DisableQuestionProps) {
  return (
    <View style={formStyles.form}>
      <Text accessibilityRole="alert" style={textStyle("body")}>
        {copy.disableConfirm(name)}
      </Text>
      <View style={formStyles.actions}>
        <DangerButton label={copy.disableAction} disabled={busy} onPress={onDisable} style={formStyles.action} />
        <CompactButton label={copy.keep} disabled={busy} onPress={onKeep} style={formStyles.action} />
      </View>
    </View>
  );
}
