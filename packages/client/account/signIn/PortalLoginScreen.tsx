/*
 * Stands at the login route and decides between leading on and asking for credentials. An admitted
 * account is redirected to the `next` parameter or, failing that, to `landing`; everybody else
 * gets the form.
 */
import { Redirect, useLocalSearchParams } from "expo-router";
import { portalCopy } from "../../core/copy/portalCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { PRODUCT } from "../../core/session/product";
import { type CabinetPath, routeParam, safeReturnPath } from "../../vorodaze/routes";
import type { SignInOperations } from "./partnerSignIn";
import { SignInForm } from "./SignInForm";
import { SignInFrame } from "./SignInFrame";
import { useMayEnter } from "./useMayEnter";

type PortalLoginScreenProps = { signIn: SignInOperations; landing: CabinetPath | null };

export function PortalLoginScreen({ signIn, landing }: PortalLoginScreenProps) {
  const texts = portalCopy[useI18n().locale];
  const mayEnter = useMayEnter();
  const { next } = useLocalSearchParams();
  const returnPath = safeReturnPath(routeParam(next)) ?? landing;
  // With an admitted account but no path yet, the screen stays and SignInForm shows its spinner
  // through `entering`.
  if (mayEnter && returnPath) return <Redirect href={returnPath} />;

  // Without a title here, SignInFrame uses its default.
  const head =
    PRODUCT === "console"
      ? { title: texts.consoleTitle, subtitle: texts.consoleSubtitle }
      : { subtitle: texts.vorodazeSubtitle };
  return (
    <SignInFrame {...head}>
      <SignInForm signIn={signIn} entering={mayEnter === true} />
    </SignInFrame>
  );
}
