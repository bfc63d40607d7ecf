/*
 * Lists the webhooks and lets the user add one, showing the new secret in place of the "add" link
 * until it is dismissed. The list is read again every few seconds while the last delivery of some
 * webhook is waiting. `forms` is shared with the new-webhook form and also steers the focus when a
 * control disappears.
 */
import { useState } from "react";
import type { OneTimeSecret, TillWebhook } from "../../core/api/ownTill/till";
import type { TabProps } from "../kit/context";
import { Card, Loaded, Note, OpenLink, useOpenForms } from "../kit/kit";
import { useTillRead } from "../kit/useTillRead";
import { apiKeysOf, getTillWebhooks } from "./apiClient";
import { isWaiting } from "./apiLines";
import { NewWebhook } from "./NewWebhook";
import { Secret } from "./Secret";
import { tillSetupApiCopy } from "./tillSetupApiCopy";
import { DELIVERY_POLL_MS, WebhookRow } from "./WebhookRow";

/**
 * Gives `false` for a list that hasn't come, and skips webhooks whose `last` is empty, as
 * `isWaiting` takes null.
 */
const anyWaits = (list?: { webhooks?: TillWebhook[] }) => list?.webhooks?.some(({ last }) => isWaiting(last)) ?? false;

export function Webhooks({ ctx, now }: TabProps & { now: number }) {
  const { hook: t, done } = tillSetupApiCopy[ctx.locale];
  const read = useTillRead(ctx, apiKeysOf(ctx).webhooks, getTillWebhooks, {
    refetchInterval: ({ state }) => anyWaits(state.data) && DELIVERY_POLL_MS,
  });
  const forms = useOpenForms();
  // The secret lives only in this state, not in the query cache. The render tests `made` itself,
  // so an answer without a secret, `{}`, still opens `Secret`.
  const [made, setMade] = useState<OneTimeSecret | null>(null);
  // Clearing `made` brings the "new" link back, and the focus is sent to it because the pressed
  // button goes away.
  const forget = () => {
    setMade(null);
    forms.focus.next("new");
  };
  return (
    <Card title={t.title} titleRef={forms.focus.ref("title")}>
      <Note>{t.lead}</Note>
      {made ? (
        <Secret secret={made.secret} words={t} done={done} onDone={forget} />
      ) : (
        <OpenLink forms={forms} name="new" label={t.add} icon="plus" />
      )}
      {forms.open === "new" ? <NewWebhook ctx={ctx} forms={forms} onMade={setMade} /> : null}
      <Loaded c={ctx.c} read={read} polling={anyWaits(read.data)}>
        {({ webhooks }) =>
          webhooks?.length ? (
            webhooks.map((hook) => (
              <WebhookRow key={hook.id} ctx={ctx} hook={hook} now={now} onGone={() => forms.focus.next("title")} />
            ))
          ) : (
            <Note>{t.empty}</Note>
          )
        }
      </Loaded>
    </Card>
  );
}
