import { useState } from "react";
import { portalCopy } from "../../core/copy/portalCopy";
import { pageAddress } from "../../core/http/page";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { Spinner } from "../../ui/loading/Spinner";
import { SignInFrame } from "../signIn/SignInFrame";
import { InviteForm } from "./InviteForm";
import { useInviteToken } from "./useInviteToken";

export function PartnerInviteScreen() {
  const texts = portalCopy[useI18n().locale];
  const isHydrated = useAdminAuthStore((state) => state.isHydrated);
  const token = useInviteToken();
  // A session that is found draws everything anew, and would take what was typed: the form waits for the check.
  const [ready, setReady] = useState(isHydrated || pageAddress() === null);
  if (isHydrated && !ready) setReady(true);
  return (
    <SignInFrame invited subtitle={texts.inviteSubtitle}>
      {ready ? <InviteForm key={token} token={token} /> : <Spinner label={texts.inviteReading} />}
    </SignInFrame>
  );
}
