import { DeferredScreen } from "../ui/deferred";

const load = async () => ({
  default: (await import("../account/PartnerInviteScreen")).PartnerInviteScreen,
});

export default function Invite() {
  return <DeferredScreen load={load} />;
}
