/*
 * Changes the account's password and keeps the user signed in afterwards. The typed texts, the
 * account's email and the place names go through passwordLines on each render, and its result
 * feeds both the checklist and the submit button. A refusal by the server is stored with the
 * password it was about and flows back into the same lines. After a success the fields are emptied
 * and keepSession takes over the new session; if that yields nothing to go on with, the card
 * offers to sign in again.
 */
import { type QueryClient, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { PasswordChange } from "../../core/api/security";
import type { RenewedSession } from "../../core/api/session";
import { codeOf } from "../../core/http/failure";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { useWrite } from "../../core/write/useWrite";
import { Button } from "../../ui/buttons/Button";
import { Failure } from "../../ui/loading/Failure";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { signInAgain } from "../../vorodaze/gate/signInAgain";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { cardStyles } from "../cardStyles";
import { Note } from "../Note";
import { PasswordChecklist } from "../password/PasswordChecklist";
import { PasswordField } from "../password/PasswordField";
import { type PasswordRefusal, passwordLines, passwordReady } from "../password/passwordRules";
import { serverPasswordRule } from "../password/serverPasswordRule";
import { WriteFailure } from "../WriteFailure";
import { changePassword } from "./securityClient";
import { securityError } from "./securityError";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

type PasswordCardProps = { venue: VorodazeVenue; copy: SecurityTexts; email: string; suggestTwoFactor: boolean };

/**
 * Its keys are also the names that `field` accepts, and setting it again after a success clears
 * all three inputs.
 */
const EMPTY = { current: "", fresh: "", repeat: "" };

export function PasswordCard({ venue, copy, email, suggestTwoFactor }: PasswordCardProps) {
  const client = useQueryClient();
  const [typed, setTyped] = useState(EMPTY);
  // Found on submit, before anything is sent, and cleared by the next keystroke. It is shown in
  // preference to an error of the request.
  const [problem, setProblem] = useState<"passwordRules" | "passwordSame" | null>(null);
  // Needs no clearing while the user types: passwordLines applies it only when the new password
  // equals the refused one, so typing that password again brings the mark back.
  const [refusal, setRefusal] = useState<PasswordRefusal | null>(null);
  const [changed, setChanged] = useState(false);
  /** the token of a session that the change has ended without a new one */
  const [lostToken, setLostToken] = useState<string | null>(null);

  const { send, pending, error, reset } = useWrite({
    call: (body: PasswordChange) => changePassword(venue.token, body),
    offline: "now",
    onSuccess: async (renewed) => {
      setTyped(EMPTY);
      setRefusal(null);
      setChanged(true);
      // Stores the token rather than a flag, so the sign-in message goes away once the venue
      // carries another token.
      if (!(await keepSession(renewed, client))) setLostToken(venue.token);
    },
    onError: (failure, sent) => {
      // This refusal is about the other password.
      if (codeOf(failure) === "CURRENT_PASSWORD_INVALID") return;
      // Null means that the refusal wasn't about the new password, and the checklist then stays as
      // it was. The password is taken from the body that was sent, not from the fields.
      const rule = serverPasswordRule(failure);
      if (rule) setRefusal({ password: sent.new_password, rule });
    },
  });

  // Each place counts under its three names; a null among them reads as empty and forbids nothing.
  const names = venue.places.flatMap(({ name, name_kk, name_en }) => [name, name_kk, name_en]);
  const lines = passwordLines(typed.fresh, typed.repeat, { email, names }, refusal);
  const ready = passwordReady(lines);

  const submit = () => {
    // The keyboard's done key calls submit directly, past the button's disabled state, so a second
    // send has to be stopped here.
    if (pending) return;
    setChanged(false);
    setLostToken(null);
    // The rules come first: a new password equal to the current one is reported as "passwordSame"
    // only when the checklist is complete, otherwise as "passwordRules".
    const found = !ready ? "passwordRules" : typed.fresh === typed.current ? "passwordSame" : null;
    setProblem(found);
    if (!found) send({ current_password: typed.current, new_password: typed.fresh });
  };

  const field = (part: keyof typeof EMPTY) => ({
    value: typed[part],
    editable: !pending,
    onChangeText: (text: string) => {
      // Builds on the latest state, so a change to one field keeps what the others hold.
      setTyped((before) => ({ ...before, [part]: text }));
      setProblem(null);
      // Clears the request's error along with the local problem, as both spoke of the text before
      // this edit.
      reset();
    },
  });

  return (
    <Surface title={copy.passwordTitle} testID="security-password" style={cardStyles.parts}>
      <PasswordField label={copy.currentPassword} {...field("current")} />
      <PasswordField fresh label={copy.newPassword} {...field("fresh")} />
      <PasswordField
        fresh
        label={copy.repeatPassword}
        {...field("repeat")}
        returnKeyType="done"
        onSubmitEditing={submit}
      />
      <PasswordChecklist
        password={typed.fresh}
        repeat={typed.repeat}
        lines={lines}
        refusal={refusal}
        testID="security-password-rules"
      />
      <NoteText>{copy.passwordHint}</NoteText>
      {problem ? (
        <Failure text={copy.errors[problem]} />
      ) : error ? (
        <WriteFailure failure={error} text={securityError(error, copy)} copy={copy} venue={venue} />
      ) : null}
      {changed ? (
        <Note
          live
          tone="fine"
          title={copy.passwordChanged}
          text={suggestTwoFactor ? copy.twoFactorSuggest : undefined}
          textID="security-two-factor-suggest"
        />
      ) : null}
      {lostToken === venue.token ? (
        <Failure text={copy.errors.sessionExpired} action={signInAgain(copy, venue)} />
      ) : null}
      <Button
        variant="secondary"
        label={copy.changePassword}
        loading={pending}
        disabled={typed.current === "" || !ready}
        onPress={submit}
      />
    </Surface>
  );
}

/** The change ended the session that asked for it. False when the answer brought no other to go on with. */
async function keepSession(renewed: RenewedSession, client: QueryClient): Promise<boolean> {
  // Read once, before the renewal, so the check at the end uses the kind of session that was in
  // use when the change succeeded.
  const { usesAppSession, renewSession } = useAdminAuthStore.getState();
  try {
    await renewSession(renewed);
  } catch {
    // A session that can't be taken over counts as none, and the queries are left alone.
    return false;
  }
  // What was asked with the old session is about to be told that it is signed out.
  const old = client.getQueryCache().findAll({ fetchStatus: "fetching" });
  // Marks as stale just the queries that were in flight when `old` was taken, compared by
  // identity; the others keep their data. The refetching isn't awaited.
  client.invalidateQueries({ predicate: (query) => old.includes(query) });
  // Only the part for the session kind in use counts: an answer with `web` alone gives false when
  // the app session is used.
  return Boolean(usesAppSession ? renewed.app : renewed.web);
}
