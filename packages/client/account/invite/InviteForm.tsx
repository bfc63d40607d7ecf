/*
 * Lets an invited person choose a password, sends it with the invitation token, and signs them in
 * with the session that comes back. Typed text runs through `passwordLines`, whose result feeds
 * both the checklist and the check for sending. A refusal sets `errorKey` for the banner and,
 * where the server names a password rule, `refusal` for the checklist. Once the invitation itself
 * is of no use, the fields give way to a button that leads to the login.
 */
import { useQueryClient } from "@tanstack/react-query";
import { router } from "expo-router";
import { useState } from "react";
import { getB2BFeatures } from "../../core/b2b/b2bClient";
import { type InviteErrorKey, portalCopy } from "../../core/copy/portalCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { type SignedInSession, useAdminAuthStore } from "../../core/session/adminAuthStore";
import { acceptPartnerInvite } from "../../core/session/portalSession";
import { useWrite } from "../../core/write/useWrite";
import { Button } from "../../ui/buttons/Button";
import { PasswordChecklist } from "../password/PasswordChecklist";
import { PasswordField } from "../password/PasswordField";
import { type PasswordRefusal, passwordLines, passwordReady } from "../password/passwordRules";
import { serverPasswordRule } from "../password/serverPasswordRule";
import { ErrorBanner } from "../signIn/ErrorBanner";
import { landingOf } from "../signIn/landingOf";
import { endsInvitation, inviteError } from "./inviteError";
import { forgetInviteToken } from "./useInviteToken";

/** Takes the invited person's new password and signs them in. */
export function InviteForm({ token }: { token: string | null }) {
  const texts = portalCopy[useI18n().locale];
  const client = useQueryClient();
  const setAuth = useAdminAuthStore((state) => state.setAuth);
  // Without a token the form starts with its error and shows no fields. The initial value counts
  // only at mounting, so another token needs a new mount, which the parent's `key` brings about.
  const [errorKey, setErrorKey] = useState<InviteErrorKey | null>(token ? null : "missing");
  const [password, setPassword] = useState("");
  const [repeat, setRepeat] = useState("");
  const [refusal, setRefusal] = useState<PasswordRefusal | null>(null);

  // The order matters: the features are read with the new handle while the session isn't stored
  // yet, because the landing page depends on them.
  const enter = async ({ token: handle, admin }: SignedInSession) => {
    setPassword("");
    setRepeat("");
    const features = await client
      .fetchQuery({
        queryKey: ["b2b", "features"],
        // A failed read yields undefined and doesn't stop the sign-in. With `networkMode` "always"
        // the request is tried even when React Query believes the device is offline; otherwise it
        // would pause and keep this function waiting.
        queryFn: () => getB2BFeatures(handle),
        staleTime: Number.POSITIVE_INFINITY,
        retry: false,
        networkMode: "always",
      })
      .catch(() => undefined);
    // Cleared before `setAuth`, so that a screen drawn anew by the new session doesn't find the
    // used token.
    forgetInviteToken();
    setAuth(handle, admin);
    router.replace(landingOf(features, admin));
  };

  const accept = useWrite({
    call: (invitation: { token: string; password: string }) =>
      acceptPartnerInvite(invitation.token, invitation.password),
    offline: "now",
    onSuccess: enter,
    // The refusal is stored with the password that was sent, not the one now in the field, since
    // the person may have typed on while waiting.
    onError: (failure, sent) => {
      const rule = serverPasswordRule(failure);
      if (rule) setRefusal({ password: sent.password, rule });
      setErrorKey(inviteError(failure));
    },
  });

  const lines = passwordLines(password, repeat, {}, refusal);
  const ready = passwordReady(lines);
  // "expired" takes the fields away, for example, while "rateLimited" leaves them for another try.
  const usable = token !== null && !endsInvitation(errorKey);

  // The keyboard's go key calls this too, past the disabled button, so every condition is checked
  // again here. An unready password sets "passwordRules" and sends nothing.
  const submit = () => {
    if (accept.pending || !token || !usable) return;
    setErrorKey(ready ? null : "passwordRules");
    if (ready) accept.send({ token, password });
  };
  // Wraps a setter so that typing in either field also clears an error about the password. Others,
  // such as "rateLimited", stay until the next submission.
  const typed = (keep: (text: string) => void) => (text: string) => {
    keep(text);
    if (errorKey === "passwordRules" || errorKey === "passwordWeak") setErrorKey(null);
  };

  return (
    <>
      {errorKey && <ErrorBanner text={texts.inviteErrors[errorKey]} />}
      {usable ? (
        <>
          <PasswordField fresh label={texts.inviteNewPassword} value={password} onChangeText={typed(setPassword)} />
          <PasswordField
            fresh
            label={texts.inviteRepeatPassword}
            value={repeat}
            onChangeText={typed(setRepeat)}
            returnKeyType="go"
            onSubmitEditing={submit}
          />
          <PasswordChecklist
            password={password}
            repeat={repeat}
            lines={lines}
            refusal={refusal}
            testID="invite-password-rules"
          />
          <Button label={texts.inviteSubmit} loading={accept.pending} disabled={!ready} onPress={submit} />
        </>
      ) : (
        <Button variant="secondary" label={texts.inviteToLogin} onPress={() => router.replace("/login")} />
      )}
    </>
  );
}
