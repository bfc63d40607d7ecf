/*
 * Wraps the whole cabinet in its providers. Push taps and the repeated sign-in stand beside the
 * gate, so they do not depend on what it shows.
 */
import { SignInAgain } from "../../account/signIn/SignInAgain";
import { VorodazeCabinetProviders } from "../../vorodaze/drafts/VorodazeCabinetProviders";
import { ManagerPushTaps } from "../../vorodaze/frame/ManagerPush";
import { PortalGate } from "../../vorodaze/gate/PortalGate";

export default function Layout() {
  return (
    <VorodazeCabinetProviders>
      <ManagerPushTaps />
      <PortalGate product="vorodaze" />
      <SignInAgain />
    </VorodazeCabinetProviders>
  );
}
