/*
 * Loads the partner invite screen on demand; this route lies outside the b2b layout.
 */
import { DeferredScreen } from "../ui/loading/deferred";

const load = async () => ({
  default: (await import("../account/invite/PartnerInviteScreen")).PartnerInviteScreen,
});

export default function Invite() {
  return <DeferredScreen load={load} />;
}
