import { PortalLoginScreen } from "../account/PortalLoginScreen";
import { partnerSignIn } from "../account/partnerSignIn";
import { useVorodazeLanding } from "../account/useVorodazeLanding";

export default function Login() {
  return <PortalLoginScreen signIn={partnerSignIn} landing={useVorodazeLanding()} />;
}
