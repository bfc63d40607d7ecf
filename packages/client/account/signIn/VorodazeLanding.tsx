/*
 * Forwards a visitor to the first fitting page: to sign-in when no admitted account is there,
 * otherwise to `next` or the account's own landing.
 */
import { Redirect, useLocalSearchParams } from "expo-router";
import { ScreenLoadState } from "../../ui/loading/deferred";
import { routeParam, safeReturnPath, signInHref } from "../../vorodaze/routes";
import { useMayEnter } from "./useMayEnter";
import { useVorodazeLanding } from "./useVorodazeLanding";

export function VorodazeLanding() {
  const mayEnter = useMayEnter();
  const landing = useVorodazeLanding();
  const next = safeReturnPath(routeParam(useLocalSearchParams().next));
  // Compared with false because null means the session is still being checked; that case falls
  // through to the loading state.
  if (mayEnter === false) return <Redirect href={signInHref(next)} />;
  const page = next ?? landing;
  return mayEnter && page ? <Redirect href={page} /> : <ScreenLoadState />;
}
