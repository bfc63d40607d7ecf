/*
 * Asks for the code that completes a sign-in, taken either from an authenticator app or from the
 * saved backup codes. A typed code goes with the challenge through useWrite; success hands the
 * session to the parent, while a failure empties the field and is turned into a text by message().
 * A wrong code leaves the form open for another try. An expired challenge removes the field and
 * leaves only the way back to the password.
 */
import { useRef, useState } from "react";
import { StyleSheet, Text, type TextInput, View } from "react-native";
import { ApiError } from "../../core/http/ApiError";
import { codeOf, statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import type { SignedInSession } from "../../core/session/adminAuthStore";
import { useWrite } from "../../core/write/useWrite";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { spacing, textStyle } from "../../ui/tokens";
import { CodeField, TextAction } from "../kit";
import { ErrorBanner } from "./ErrorBanner";
import type { SignInOperations } from "./partnerSignIn";
import { type PortalSecondStepTexts, portalSecondStepCopy } from "./portalSecondStepCopy";

export type PortalSecondStepProps = {
  challenge: string;
  submit: SignInOperations["secondStep"];
  /** Ends when the account is in, or refused. */
  onSignedIn: (session: SignedInSession) => Promise<void>;
  /** The text for a failure that the form does not handle itself. */
  describe: (failure: unknown) => string;
  /**
   * Has to drop the challenge, as the parent does by returning to the credentials form.
   */
  onRestart: () => void;
};

export function PortalSecondStep({ challenge, submit, onSignedIn, describe, onRestart }: PortalSecondStepProps) {
  const copy = portalSecondStepCopy[useI18n().locale];
  const field = useRef<TextInput>(null);
  const [code, setCode] = useState("");
  const [backup, setBackup] = useState(false);
  // Set by an attempt to confirm an empty field, and cleared by the next filled attempt or by
  // switching the kind of code.
  const [missing, setMissing] = useState(false);

  const { send, pending, error, reset } = useWrite({
    call: (typed: string) => submit(challenge, typed),
    offline: "now",
    onSuccess: onSignedIn,
    // A refused code is not worth editing, so the field is emptied and focused for the next one.
    onError: () => {
      setCode("");
      field.current?.focus();
    },
  });
  const wrongCode = codeOf(error) === "TWO_FACTOR_CODE_INVALID";
  // The wrong code is ruled out first, so a 401 with TWO_FACTOR_CODE_INVALID keeps the form open
  // and any other 401 closes it.
  const expired = !wrongCode && statusOf(error) === 401;

  const confirm = () => {
    // Return in the code field can call this while a request is still running; the button is not
    // the only way in.
    if (pending) return;
    // Spaces around a pasted code are dropped, so " 123456 " is sent as "123456" and spaces alone
    // count as missing.
    const typed = code.trim();
    setMissing(!typed);
    if (typed) send(typed);
    else reset();
  };

  // A half-typed code or an error of one kind means nothing for the other. The changed key also
  // mounts a new CodeField, so its autoFocus applies again.
  const switchKind = () => {
    setBackup(!backup);
    setCode("");
    setMissing(false);
    reset();
  };

  // The order matters: a missing code outranks an earlier failure, and `describe` gets only what
  // the two branches before it have not explained.
  const message = () => {
    if (missing) return copy.missing;
    if (wrongCode) return invalidText(error, copy);
    if (expired) return copy.expired;
    return error ? describe(error) : null;
  };
  const shown = message();

  return (
    <View style={styles.form}>
      <View style={styles.head}>
        <Text {...heading(2)} style={textStyle("heading")}>
          {copy.title}
        </Text>
        {expired ? null : <Text style={textStyle("body")}>{backup ? copy.backupHint : copy.hint}</Text>}
      </View>
      {shown ? <ErrorBanner text={shown} /> : null}
      {expired ? null : (
        <>
          <CodeField
            key={backup ? "backup" : "app"}
            ref={field}
            label={backup ? copy.backupLabel : copy.codeLabel}
            placeholder={backup ? "ABCD-EFGH" : "123456"}
            value={code}
            onChange={setCode}
            onSubmit={confirm}
            backup={backup}
            autoFocus
            returnKeyType="go"
          />
          <Button label={copy.submit} loading={pending} onPress={confirm} />
        </>
      )}
      <View style={styles.links}>
        {expired ? null : (
          <TextAction label={copy[backup ? "useApp" : "useBackup"]} disabled={pending} onPress={switchKind} />
        )}
        <TextAction label={copy.back} disabled={pending} onPress={onRestart} />
      </View>
    </View>
  );
}

function invalidText(failure: unknown, copy: PortalSecondStepTexts): string {
  // Each link of the path may be absent, and then no count is shown.
  const left = failure instanceof ApiError ? failure.problem?.errors?.[0]?.tries_left : undefined;
  // With tries_left 3 the text is the invalid message followed by triesLeft(3); with 0 or no
  // number it is the message alone.
  return typeof left === "number" && left !== 0 ? `${copy.invalid} ${copy.triesLeft(left)}` : copy.invalid;
}

const styles = StyleSheet.create({
  form: { gap: spacing.lg },
  head: { gap: spacing.sm },
  // The labels stand in the middle of tall press areas.
  links: { marginVertical: -spacing.sm },
});
