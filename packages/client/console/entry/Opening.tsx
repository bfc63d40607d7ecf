/*
 * Opens the mode in two presses of one button: the first starts a ceremony, the second asks for
 * the passkey and sends its proof together with the password. useCeremony keeps the stage, the
 * busy state and the failure, while the password stays here. The new session goes up through
 * onOpened.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageSession } from "../../core/api/console";
import type { ManageTexts } from "../copy/manageCopy";
import { failureText } from "../failureText";
import { ActionButton, Body, Card, Heading, Notice, styles } from "../kit";
import { openMode, startOpening } from "../manageClient";
import { getPasskey } from "../passkey/passkey";
import { PasswordField } from "./fields";
import { useCeremony } from "./useCeremony";

type OpeningProps = {
  token: string;
  copy: ManageTexts;
  stillMine: () => boolean;
  onOpened: (session: ManageSession) => void;
};

export function Opening({ token, copy, stillMine, onOpened }: OpeningProps) {
  const [password, setPassword] = useState("");
  const { held, busy, failure, keyButton, start, finish, cancel } = useCeremony({
    stillMine,
    // The first request carries the token alone; the password waits for the second.
    start: () => startOpening(token),
    ask: getPasskey,
    finish: (ceremonyId, assertion) => openMode(token, ceremonyId, password, assertion),
    // The password is cleared from the state as soon as it has served, before the parent swaps
    // this form for the open mode.
    onDone: (session) => {
      setPassword("");
      onOpened(session);
    },
  });
  const submit = () => {
    // The button and the keyboard's submit both come here, so the empty check covers the keyboard
    // too, which the button's disabled state does not. With a ceremony held the press finishes it,
    // otherwise it starts one.
    if (password) (held ? finish : start)();
  };
  return (
    <Card testID="manage-opening">
      <Heading level={2}>{copy.openTitle}</Heading>
      <Body muted>{copy.openHint}</Body>
      <PasswordField
        copy={copy}
        value={password}
        onChangeText={setPassword}
        onSubmitEditing={submit}
        editable={!busy}
        testID="manage-open-password"
      />
      <View style={styles.row}>
        <ActionButton
          ref={keyButton}
          label={held ? copy.openWithKey : copy.continue}
          tone="primary"
          busy={busy}
          disabled={!password}
          onPress={submit}
          testID={held ? "manage-open-key" : "manage-open-continue"}
        />
        {held ? <ActionButton label={copy.cancel} disabled={busy} onPress={cancel} /> : null}
      </View>
      <Notice text={failure ? failureText(failure, copy) : null} tone="error" />
    </Card>
  );
}
