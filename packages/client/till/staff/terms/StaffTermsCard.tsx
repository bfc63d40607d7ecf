/*
 * Shows the staff data terms in two places and takes their acceptance. Both placements read the
 * same query: the top card renders until the terms are accepted, the staff one from then on.
 * Acceptance posts the version number bundled with the text and puts the answer under that query's
 * key, which is what moves the display from one placement to the other. Section, used in both,
 * opens the full text.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { View } from "react-native";
import { codeOf } from "../../../core/http/failure";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import { Button } from "../../../ui/buttons/Button";
import type { TabProps } from "../../kit/context";
import { Card, CheckRow, kit, LinkAction, Loading, Note, useFocusLater } from "../../kit/kit";
import { StaffDocumentPanel } from "../documents/StaffDocumentPanel";
import { acceptStaffTerms, staffTermsKey, useStaffTerms } from "./staffTermsClient";
import { staffTermsCopy } from "./staffTermsCopy";
import { acceptedLine, termsLead } from "./termsLines";
import { STAFF_TERMS_VERSION } from "./termsSection";

/** At the top of the till it asks for the terms until they are accepted; in the staff tab it then says by whom. */
export function StaffTermsCard({ ctx, place = "top" }: TabProps & { place?: "top" | "staff" }) {
  const t = staffTermsCopy[ctx.locale];
  const { data: terms, error, refetch } = useStaffTerms(ctx);
  // While the terms load, after a failed load or before acceptance this placement renders nothing;
  // the top card covers those cases.
  if (place === "staff") {
    return terms?.accepted ? (
      <View style={kit.item}>
        <Note>{acceptedLine(terms.accepted, ctx.locale)}</Note>
        <Section ctx={ctx} />
      </View>
    ) : null;
  }
  if (terms?.accepted) return null;
  // `terms` is tested before `error`, so terms that are already loaded stay on screen when a later
  // read fails. The acceptance controls appear just for those with `can_accept`; others get the
  // lead and the text.
  return (
    <Card title={t.title} testID="till-staff-terms" style={[kit.readable, kit.group]}>
      {terms ? (
        <>
          <Note tone={terms.state === "required" ? "alert" : "warn"}>{termsLead(terms, ctx.locale)}</Note>
          <Section ctx={ctx} />
          {terms.can_accept ? <Acceptance ctx={ctx} /> : null}
        </>
      ) : error ? (
        <>
          <Note tone="alert">{t.loadFailed}</Note>
          <Button variant="secondary" label={t.retry} onPress={() => refetch()} style={kit.selfStart} />
        </>
      ) : (
        <Loading label={t.title} />
      )}
    </Card>
  );
}

function Section({ ctx: { locale } }: TabProps) {
  const t = staffTermsCopy[locale];
  const [open, setOpen] = useState(false);
  const focus = useFocusLater();
  // Closing from the panel removes what was focused, so focus is sent back to the link. The link's
  // own press needs no such step.
  const close = () => {
    setOpen(false);
    focus.next("link");
  };
  return (
    <>
      <LinkAction
        ref={focus.ref("link")}
        icon="information-outline"
        label={open ? t.hide : t.read}
        onPress={() => setOpen(!open)}
      />
      {open ? (
        <StaffDocumentPanel
          title={t.title}
          initialLocale={locale}
          build={(language) => staffTermsCopy[language].text}
          onClose={close}
        />
      ) : null}
    </>
  );
}

function Acceptance({ ctx: { placeId, managerId, token, locale } }: TabProps) {
  const t = staffTermsCopy[locale];
  const client = useQueryClient();
  const [ticked, setTicked] = useState(false);
  // The answer has the same type as the read, so it can take its place in the cache without
  // another request.
  const { send, pending, error } = useWrite({
    call: (version: number) => acceptStaffTerms(placeId, token, { version }),
    onSuccess: (terms) => putAnswer(client, staffTermsKey(managerId, placeId), terms),
  });
  // The box is locked while a request runs. It stays ticked after a failure, so the press can be
  // repeated at once. One error code gets its own text, since a changed version calls for reading
  // again and not just for another try.
  return (
    <>
      <CheckRow label={t.confirm} checked={ticked} disabled={pending} onPress={() => setTicked(!ticked)} />
      {error ? <Note tone="alert">{codeOf(error) === "STAFF_TERMS_VERSION" ? t.versionChanged : t.failed}</Note> : null}
      <Button
        label={pending ? t.accepting : t.accept}
        loading={pending}
        disabled={!ticked}
        onPress={() => send(STAFF_TERMS_VERSION)}
        style={kit.selfStart}
      />
    </>
  );
}
