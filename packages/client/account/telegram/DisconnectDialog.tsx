/*
 * Asks whether to disconnect the named group, in a bottom sheet with a Yes and a No. It keeps no
 * state: the caller shows it, runs the write and takes it away.
 */
import { Text } from "react-native";
import { heading } from "../../ui/a11y";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { BottomSheet } from "../../ui/sheets/BottomSheet";
import { colors, textStyle } from "../../ui/tokens";
import { ActionPair } from "../ActionPair";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

type DisconnectDialogProps = {
  copy: TeamTelegramTexts;
  group: string;
  /**
   * Goes to the Yes button alone, so No can still be pressed while the write runs.
   */
  busy: boolean;
  onYes: () => void;
  /**
   * Serves the No button and the closing of the sheet alike, so both must end the same way.
   */
  onNo: () => void;
};

export function DisconnectDialog({ copy, group, busy, onYes, onNo }: DisconnectDialogProps) {
  return (
    <BottomSheet label={copy.dialogTitle} onClose={onNo} testID="telegram-disconnect-dialog">
      <Text {...heading(2)} style={textStyle("heading", colors.ink, "700")}>
        {copy.dialogTitle}
      </Text>
      <Text style={textStyle("body")}>{copy.dialogText(group)}</Text>
      <SteadyView>
        <ActionPair
          danger
          main={{ label: copy.dialogYes, busy, onPress: onYes, testID: "telegram-disconnect-yes" }}
          other={{ label: copy.dialogNo, onPress: onNo, testID: "telegram-disconnect-no" }}
        />
      </SteadyView>
    </BottomSheet>
  );
}
