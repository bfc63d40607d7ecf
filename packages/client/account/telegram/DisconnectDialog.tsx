import { StyleSheet, Text, View } from "react-native";
import { BottomSheet } from "../../ui/BottomSheet";
import { Button } from "../../ui/Button";
import { CompactButton } from "../../ui/CompactButton";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { formStyles } from "../formStyles";
import type { TeamTelegramTexts } from "./teamTelegramCopy";

type DisconnectDialogProps = {
  copy: TeamTelegramTexts;
  group: string;
  busy: boolean;
  onYes: () => void;
  onNo: () => void;
};

export function DisconnectDialog({ copy, group, busy, onYes, onNo }: DisconnectDialogProps) {
  return (
    <BottomSheet label={copy.dialogTitle} onClose={onNo} testID="telegram-disconnect-dialog">
      <Text accessibilityRole="header" style={textStyle("heading", colors.ink, "700")}>
        {copy.dialogTitle}
      </Text>
      <Text style={textStyle("body")}>{copy.dialogText(group)}</Text>
      <View style={[formStyles.actions, styles.actions]}>
        <CompactButton
          tone="danger"
          testID="telegram-disconnect-yes"
          label={copy.dialogYes}
          busy={busy}
          onPress={onYes}
          style={[formStyles.action, styles.yes]}
        />
        <Button
          variant="secondary"
          testID="telegram-disconnect-no"
          label={copy.dialogNo}
          onPress={onNo}
          style={formStyles.action}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  actions: { marginTop: spacing.sm },
  yes: { minHeight: 52 },
});
