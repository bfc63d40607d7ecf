/*
 * Trades a code and a password for a ceremony, then has a passkey created and stored under the
 * chosen name. `useCeremony` drives these steps through the functions given to it, and `held`
 * switches the card from the form to the button that creates the key. The typed values live in
 * this component, above both views, so the name is still there when the key is stored.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageTexts } from "../copy/manageCopy";
import { failureText } from "../failureText";
import { ActionButton, Body, Card, Field, Heading, Notice, styles } from "../kit";
import { addKey, startEnrollment } from "../manageClient";
import { createPasskey } from "../passkey/passkey";
import { codeProblem } from "./enrollmentCode";
import { KeyNameField, PasswordField } from "./fields";
import { useCeremony } from "./useCeremony";

type EnrollmentProps = {
  token: string;
  copy: ManageTexts;
  stillMine: () => boolean;
  onAdded: (name: string) => void;
  /** The key may be there although its request failed, and the code works only once. */
  onDoubt: () => void;
};

/** The account's first passkey, against a one-time code from the server. */
export function Enrollment({ token, copy, stillMine, onAdded, onDoubt }: EnrollmentProps) {
  const [code, setCode] = useState("");
  const [password, setPassword] = useState("");
  const [name, setName] = useState("");
  // The code as last submitted, not as it is being typed: a complaint appears after a submit and
  // stays the same until the next one, without flickering at each letter.
  const [triedCode, setTriedCode] = useState<string | null>(null);
  const { held, busy, failure, startButton, keyButton, start, finish, cancel } = useCeremony({
    stillMine,
    start: async () => {
      const ceremony = await startEnrollment(token, code.trim(), password);
      // Emptied once the server has accepted it, so that it does not linger in state during the
      // passkey step. A failed start skips this line and leaves the password for another try.
      setPassword("");
      return ceremony;
    },
    ask: createPasskey,
    // The name goes out here, with the credential, and not with the code; it is trimmed just as
    // the check in `filled` reads it.
    finish: (ceremonyId, credential) => addKey(token, ceremonyId, name.trim(), credential),
    onDone: (added) => {
      setCode("");
      // Reports the name from the server's answer, not the typed one.
      onAdded(added.name);
    },
    onDoubt,
  });

  // Code and name must hold more than blanks, while the password counts as typed, blanks included,
  // because they may belong to it.
  const filled = Boolean(code.trim() && password && name.trim());
  const submit = () => {
    // The fields submit from the keyboard too, which the disabled button does not prevent.
    if (!filled) return;
    setTriedCode(code);
    // Checks `code` directly, because `triedCode` set on the line above gets its new value only
    // with the next render. A code with a problem never reaches the server.
    if (codeProblem(code, copy) === null) start();
  };
  // Null before the first submit, so an untouched form shows no complaint. A problem with the code
  // takes precedence over a failure of the ceremony in the notice.
  const problem = triedCode === null ? null : codeProblem(triedCode, copy);

  return (
    <Card testID="manage-enroll">
      <Heading level={2}>{copy.enrollTitle}</Heading>
      <Body muted>{copy.enrollHint}</Body>
      {held ? (
        <View key="key" style={styles.section}>
          <ActionButton
            ref={keyButton}
            label={copy.createKey}
            tone="primary"
            busy={busy}
            onPress={finish}
            testID="manage-enroll-create"
          />
          <Body muted>{copy.createKeyHint}</Body>
          <ActionButton label={copy.cancel} disabled={busy} onPress={cancel} />
        </View>
      ) : (
        <View key="form" ref={startButton} style={styles.section}>
          <Field
            label={copy.codeLabel}
            accessibilityHint={copy.codeHint}
            value={code}
            onChangeText={setCode}
            onSubmitEditing={submit}
            autoCapitalize="characters"
            autoCorrect={false}
            spellCheck={false}
            autoComplete="off"
            textContentType="none"
            maxLength={64}
            testID="manage-enroll-code"
          />
          <Body muted>{copy.codeHint}</Body>
          <PasswordField
            copy={copy}
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={submit}
            testID="manage-enroll-password"
          />
          <KeyNameField
            copy={copy}
            value={name}
            onChangeText={setName}
            onSubmitEditing={submit}
            testID="manage-enroll-name"
          />
          <ActionButton
            label={copy.continue}
            tone="primary"
            busy={busy}
            disabled={!filled}
            onPress={submit}
            testID="manage-enroll-continue"
          />
        </View>
      )}
      <Notice text={problem ?? (failure ? failureText(failure, copy) : null)} tone="error" />
    </Card>
  );
}
