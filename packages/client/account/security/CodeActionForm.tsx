/*
 * Shows one form for two actions that need a code, with the request, the texts and the look of the
 * buttons chosen by `action`. useCodeForm supplies the field's props, the submit handler and the
 * state of the request. A successful answer goes to onRenewed or onDisabled, while onSettle is
 * handed to the hook as it is.
 */
import { Text, View } from "react-native";
import type { FreshBackupCodes, SecurityView } from "../../core/api/security";
import { heading } from "../../ui/a11y";
import { colors, textStyle } from "../../ui/tokens";
import { useFocusedHeading } from "../../ui/useFocusedHeading";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { ActionPair } from "../ActionPair";
import { cardStyles } from "../cardStyles";
import { CodeField } from "../kit";
import { WriteFailure } from "../WriteFailure";
import { disableTwoFactor, renewBackupCodes } from "./securityClient";
import { useCodeForm } from "./useCodeForm";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

export type CodeAction = "renew" | "disable";

type CodeActionFormProps = {
  action: CodeAction;
  venue: VorodazeVenue;
  copy: SecurityTexts;
  onSettle: (failure: unknown) => void;
  onRenewed: (fresh: FreshBackupCodes) => unknown;
  onDisabled: (view: SecurityView) => unknown;
  onCancel: () => void;
};

/** Asks for a code before new backup codes are made, or before two-step sign-in is turned off. */
export function CodeActionForm(props: CodeActionFormProps) {
  const { action, venue, copy, onSettle, onRenewed, onDisabled, onCancel } = props;
  // Also decides the details below: turning off asks for an app or backup code and has the danger
  // look. Only renewal shows the main button as busy; while turning off is pending, both buttons
  // are just disabled.
  const renews = action === "renew";
  const { field, submit, pending, empty, failure, message } = useCodeForm<FreshBackupCodes | SecurityView>({
    // Only the renewal passes on the key that the hook supplies; turning off sends the token and
    // the code alone.
    call: (code, key) => (renews ? renewBackupCodes(venue.token, code, key) : disableTwoFactor(venue.token, code)),
    // Tells the two answers apart by their shape: fresh backup codes carry `codes`, a security
    // view doesn't. The check also narrows the union type for each callback.
    onSuccess: (answer) => ("codes" in answer ? onRenewed(answer) : onDisabled(answer)),
    onSettle,
  });
  // When this is empty, no failure is drawn under the field.
  const text = message(copy);

  return (
    <View testID={`security-${action}`} style={cardStyles.parts}>
      <Text ref={useFocusedHeading()} {...heading(3)} style={textStyle("body", colors.ink, "700")}>
        {renews ? copy.renew : copy.turnOff}
      </Text>
      <Text style={textStyle("body")}>{renews ? copy.renewLead : copy.turnOffLead}</Text>
      <CodeField label={renews ? copy.codeLabel : copy.appOrBackup} backup={!renews} {...field} />
      {text ? <WriteFailure failure={failure} text={text} copy={copy} venue={venue} /> : null}
      <ActionPair
        danger={!renews}
        main={{
          label: renews ? copy.renewAction : copy.turnOffAction,
          busy: renews && pending,
          disabled: pending || empty,
          onPress: submit,
        }}
        other={{ label: copy.cancel, disabled: pending, onPress: onCancel }}
      />
    </View>
  );
}
