import { Redirect, useLocalSearchParams } from "expo-router";
import { useState } from "react";
import { StyleSheet } from "react-native";
import type { SignInBody } from "../../core/api/session";
import { type LoginErrorKey, portalCopy } from "../../core/copy/portalCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { type SignedInSession, useAdminAuthStore } from "../../core/session/adminAuthStore";
import { admits } from "../../core/session/admits";
import { PRODUCT } from "../../core/session/product";
import { useWrite } from "../../core/write/useWrite";
import { useDeferredModule } from "../../ui/loading/deferred";
import { Spinner } from "../../ui/loading/Spinner";
import { type CabinetPath, routeParam, safeReturnPath } from "../../vorodaze/routes";
import { CredentialsForm } from "./CredentialsForm";
import { ErrorBanner } from "./ErrorBanner";
import { loadPortalSecondStep } from "./loadPortalSecondStep";
import type { SignInOperations } from "./partnerSignIn";
import { SignInFrame } from "./SignInFrame";
import { secondStepChallenge } from "./secondStepChallenge";
import { FORBIDDEN, signInFailure } from "./signInFailure";
import { useMayEnter } from "./useMayEnter";

type PortalLoginScreenProps = { signIn: SignInOperations; landing: CabinetPath | null };

export function PortalLoginScreen({ signIn, landing }: PortalLoginScreenProps) {
  const { locale } = useI18n();
  const texts = portalCopy[locale];
  const mayEnter = useMayEnter();
  const setAuth = useAdminAuthStore((state) => state.setAuth);
  const { next } = useLocalSearchParams();
  const returnPath = safeReturnPath(routeParam(next)) ?? landing;

  const [credentials, setCredentials] = useState<SignInBody>({ email: "", password: "" });
  const [errorKey, setErrorKey] = useState<LoginErrorKey | null>(null);
  const [challenge, setChallenge] = useState<string | null>(null);
  const secondStep = useDeferredModule(loadPortalSecondStep, challenge !== null);

  const forgetPassword = () => setCredentials(({ email }) => ({ email, password: "" }));

  const finish = async ({ token, admin }: SignedInSession) => {
    // Draws everything anew for the account: the screen that takes this one's place forwards it.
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
    if (secondStep.failed) secondStep.retry();
    setChallenge(null);
    setErrorKey(null);
    login.send({ ...credentials, email });
  };

  const leaveSecondStep = () => {
    setChallenge(null);
    setErrorKey(null);
  };

  if (mayEnter && returnPath) return <Redirect href={returnPath} />;

  const shownError = secondStep.failed ? "failed" : errorKey;
  const SecondStep = secondStep.loaded?.PortalSecondStep;
  const loading = mayEnter || (challenge && !SecondStep && !secondStep.failed);
  const head =
    PRODUCT === "console"
      ? { title: texts.consoleTitle, subtitle: texts.consoleSubtitle }
      : { subtitle: texts.vorodazeSubtitle };
  return (
    <SignInFrame {...head}>
      {shownError && <ErrorBanner text={texts.loginErrors[shownError]} />}
      {loading ? (
        <Spinner label={texts.accessLoading} style={styles.waiting} />
      ) : challenge && SecondStep ? (
        <SecondStep
          key={challenge}
          challenge={challenge}
          submit={signIn.secondStep}
          onSignedIn={finish}
          describe={(failure) => texts.loginErrors[signInFailure(failure)]}
          onRestart={leaveSecondStep}
        />
      ) : (
        <CredentialsForm value={credentials} onChange={setCredentials} busy={login.pending} onSubmit={handleLogin} />
      )}
    </SignInFrame>
  );
}

const styles = StyleSheet.create({
  // As tall as the form that it takes the place of, so that the page holds still.
  waiting: { height: 240 },
});
