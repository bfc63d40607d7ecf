import { Redirect } from "expo-router";
import { ScreenLoadState } from "../../ui/loading/deferred";
import { useMayEnter } from "./useMayEnter";
import { useVorodazeLanding } from "./useVorodazeLanding";

export function VorodazeLanding() {
  const mayEnter = useMayEnter();
  const landing = useVorodazeLanding();
  if (mayEnter === false) return <Redirect href="/login" />;
  return landing ? <Redirect href={landing} /> : <ScreenLoadState />;
}
