/*
 * Asks for confirmation before a team member is disabled and leaves both outcomes to the parent's
 * callbacks. The question has the alert role, as it appears in answer to a press.
 */
import { Text, View } from "react-native";
import { textStyle } from "../../ui/tokens";
import { ActionPair } from "../ActionPair";
import { cardStyles } from "../cardStyles";
import type { TeamTexts } from "./vorodazeTeamCopy";

type DisableQuestionProps = {
  name: string;
  copy: TeamTexts;
  /**
   * Locks both buttons, so the answer cannot be changed while the request runs.
   */
  busy: boolean;
  onDisable: () => void;
  onKeep: () => void;
};

export function DisableQuestion({ name, copy, busy, onDisable, onKeep }: DisableQuestionProps) {
  return (
    <View style={cardStyles.parts}>
      <Text accessibilityRole="alert" style={textStyle("body")}>
        {copy.disableConfirm(name)}
      </Text>
      <ActionPair
        danger
        main={{ label: copy.disableAction, disabled: busy, onPress: onDisable }}
        other={{ label: copy.keep, disabled: busy, onPress: onKeep }}
      />
    </View>
  );
}
