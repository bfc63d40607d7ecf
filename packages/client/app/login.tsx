/*
 * Joins the shared login screen with the partner sign-in and the landing given by its hook.
 */
import { PortalLoginScreen } from "../account/signIn/PortalLoginScreen";
import { partnerSignIn } from "../account/signIn/partnerSignIn";
import { useVorodazeLanding } from "../account/signIn/useVorodazeLanding";

export default function Login() {
  return <PortalLoginScreen signIn={partnerSignIn} landing={useVorodazeLanding()} />;
}
