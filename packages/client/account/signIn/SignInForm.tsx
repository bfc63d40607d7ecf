import { useState } from "react";
import { StyleSheet } from "react-native";
import type { SignInBody } from "../../core/api/session";
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { type LoginErrorKey, portalCopy } from "../../core/copy/portalCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { type SignedInSession, useAdminAuthStore } from "../../core/session/adminAuthStore";
import { admits } from "../../core/session/admits";
import { PRODUCT } from "../../core/session/product";
import { useWrite } from "../../core/write/useWrite";
import { ModuleLoadStatus, useDeferredModule } from "../../ui/loading/deferred";
import { Spinner } from "../../ui/loading/Spinner";
import { textStyle } from "../../ui/tokens";
import { CredentialsForm } from "./CredentialsForm";
import { ErrorBanner } from "./ErrorBanner";
import { loadPortalSecondStep } from "./loadPortalSecondStep";
import type { SignInOperations } from "./partnerSignIn";
import { secondStepChallenge } from "./secondStepChallenge";
import { FORBIDDEN, signInFailure } from "./signInFailure";

type SignInFormProps = {
  signIn: SignInOperations;
  /** of the account that was signed in before */
  email?: string;
  /** somebody is signed in already, and is led on in a moment */
  entering?: boolean;
};

/** Asks for the password and, where the account has one, for the second step. */
export function SignInForm({ signIn, email: knownEmail = "", entering = false }: SignInFormProps) {
  const { locale } = useI18n();
  const texts = portalCopy[locale];
  const setAuth = useAdminAuthStore((state) => state.setAuth);
  const [credentials, setCredentials] = useState<SignInBody>({ email: knownEmail, password: "" });
  const [errorKey, setErrorKey] = useState<LoginErrorKey | null>(null);
  const [challenge, setChallenge] = useState<string | null>(null);
  const secondStep = useDeferredModule(loadPortalSecondStep, challenge !== null);

  const forgetPassword = () => setCredentials(({ email }) => ({ email, password: "" }));

  const finish = async ({ token, admin }: SignedInSession) => {
    // Draws everything anew for another account: the screen that takes this one's place forwards it.
    if (admits(PRODUCT, admin)) return setAuth(token, admin);
    await signIn.end(token).catch(() => {});
    forgetPassword();
    setChallenge(null);
    setErrorKey(FORBIDDEN);
  };

  const login = useWrite({
    call: ({ email, password }: SignInBody) => signIn.password(email, password),
    offline: "now",
    onSuccess: finish,
    onError: (failure) => {
      const asked = secondStepChallenge(failure);
      if (asked) forgetPassword();
      else setErrorKey(signInFailure(failure));
      setChallenge(asked);
    },
  });

  const handleLogin = () => {
    if (login.pending) return;
    const email = credentials.email.trim();
    if (!email || !credentials.password.trim()) return setErrorKey("missingCredentials");
    setErrorKey(null);
    login.send({ ...credentials, email });
  };

  const leaveSecondStep = () => {
    setChallenge(null);
    setErrorKey(null);
  };

  const SecondStep = secondStep.loaded?.PortalSecondStep;
  if (entering || (challenge && !SecondStep && !secondStep.failed)) {
    return <Spinner label={texts.accessLoading} style={styles.waiting} />;
  }
  if (challenge && SecondStep) {
    return (
      <SecondStep
        key={challenge}
        challenge={challenge}
        submit={signIn.secondStep}
        onSignedIn={finish}
        describe={(failure) => texts.loginErrors[signInFailure(failure)]}
        onRestart={leaveSecondStep}
      />
    );
  }
  // A new version on the server has taken the form away that this page would load.
  if (challenge) {
    return (
      <ModuleLoadStatus
        failed
        onRetry={secondStep.retry}
        error={loadStatesCopy[locale].screenError}
        loading={texts.accessLoading}
        messageStyle={textStyle("body")}
        allowReload
      />
    );
  }
  return (
    <>
      {errorKey ? <ErrorBanner text={texts.loginErrors[errorKey]} /> : null}
      <CredentialsForm value={credentials} onChange={setCredentials} busy={login.pending} onSubmit={handleLogin} />
    </>
  );
}

const styles = StyleSheet.create({
  // As tall as the form that it takes the place of, so that the page holds still.
  waiting: { height: 240 },
});
