/*
 * Draws one webhook with its links to send a test, open the log and remove it. The test and the
 * removal are separate writes, each with its own state, and each renews the cached reads it
 * changes. The log is a separate component that reads the deliveries only while it is shown, and
 * repeats the read while one of them is still waiting. The row keeps just the log's open state;
 * which form is open lives in `forms`.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { View } from "react-native";
import type { TillWebhook } from "../../core/api/ownTill/till";
import { createRequestId } from "../../core/http/requestIdentity";
import { readAgain } from "../../core/write/useWrite";
import type { TabProps } from "../kit/context";
import {
  kit,
  LinkAction,
  ListItem,
  Loaded,
  Note,
  OpenLink,
  ProblemNote,
  Question,
  useFrozenSubmit,
  useOpenForms,
} from "../kit/kit";
import { useTillRead } from "../kit/useTillRead";
import { apiKeysOf, deleteTillWebhook, getTillWebhookDeliveries, pingTillWebhook } from "./apiClient";
import { deliveryLine, isWaiting, webhookLines } from "./apiLines";
import { Log } from "./Log";
import { tillSetupApiCopy } from "./tillSetupApiCopy";

/**
 * Milliseconds between two reads while a delivery is queued or being sent; the list of webhooks
 * polls at the same pace.
 */
export const DELIVERY_POLL_MS = 3000;

type HookProps = TabProps & { hook: TillWebhook };

/**
 * `onGone` runs after a removal, so that the parent can place the focus once this row is no longer
 * there.
 */
export function WebhookRow({ ctx, hook, now, onGone }: HookProps & { now: number; onGone: () => void }) {
  const { c, placeId, token } = ctx;
  const { id, url } = hook;
  const t = tillSetupApiCopy[ctx.locale].hook;
  const client = useQueryClient();
  const { webhooks, deliveries } = apiKeysOf(ctx);
  const forms = useOpenForms();
  const [logOpen, setLogOpen] = useState(false);
  // `createRequestId` is handed to `submit` as a function and its result reaches `call` as
  // `testId`, the id the ping is sent under.
  const ping = useFrozenSubmit({
    call: (testId: string) => pingTillWebhook(placeId, token, id, testId),
    touches: [webhooks, deliveries(id)],
    // A ping changes two reads: the webhook's `last` delivery, shown in this row, and the log.
    // Their keys don't contain one another, so both are named.
    onSuccess: () => readAgain(client, [webhooks, deliveries(id)]),
  });
  const remove = useFrozenSubmit({
    offline: "later",
    call: (webhookId: string) => deleteTillWebhook(placeId, token, webhookId),
    touches: [webhooks],
    // The order matters: the list is read anew first, while the question stays open, and only then
    // does the question close and the focus move. Without the `await`, the row would return to its
    // plain state while the removed webhook was still listed.
    onSuccess: async () => {
      await client.invalidateQueries({ queryKey: webhooks });
      forms.close("remove");
      onGone();
    },
  });
  // Opening the log also renews the list, so the row's own line doesn't lag behind the log beneath
  // it. Closing reads nothing.
  const toggleLog = () => {
    if (!logOpen) readAgain(client, [webhooks]);
    setLogOpen(!logOpen);
  };
  const asking = forms.open === "remove";

  return (
    <ListItem title={url} lines={webhookLines(hook, now, t, c.devices.ago)} active={asking}>
      <View style={kit.actions}>
        <LinkAction label={t.ping} accessibilityLabel={t.pingOf(url)} onPress={() => ping.submit(createRequestId)} />
        <LinkAction
          label={logOpen ? t.hideLog : t.log}
          accessibilityLabel={logOpen ? t.hideLog : t.logOf(url)}
          onPress={toggleLog}
        />
        <OpenLink forms={forms} name="remove" danger label={t.remove} accessibilityLabel={t.removeOf(url)} />
      </View>
      {ping.succeeded ? (
        <Note tone="success" live>
          {t.pinged}
        </Note>
      ) : null}
      <ProblemNote problem={ping.problem} c={c} />
      {logOpen ? <Deliveries ctx={ctx} hook={hook} /> : null}
      {asking ? (
        <Question
          c={c}
          title={t.remove}
          warning={t.removeConfirm}
          write={remove}
          label={t.removeYes}
          busyLabel={t.removeYes}
          retryLabel={t.removeYes}
          onSubmit={() => remove.submit(() => id)}
          onCancel={() => forms.close("remove")}
        />
      ) : null}
    </ListItem>
  );
}

/**
 * Being mounted only while the log is open, it stops polling as soon as the log is hidden.
 */
function Deliveries({ ctx, hook: { id, url } }: HookProps) {
  const t = tillSetupApiCopy[ctx.locale].hook;
  // The interval is worked out from the latest data: 3000 while some delivery waits, otherwise
  // `false`, which ends the polling. Before the first answer there is no data, and that counts as
  // `false` too.
  const read = useTillRead(
    ctx,
    apiKeysOf(ctx).deliveries(id),
    (placeId, token, signal) => getTillWebhookDeliveries(placeId, token, id, signal),
    { refetchInterval: ({ state }) => (state.data?.deliveries?.some(isWaiting) ? DELIVERY_POLL_MS : false) },
  );
  return (
    <Loaded c={ctx.c} read={read} polling={read.data?.deliveries?.some(isWaiting)}>
      {({ deliveries }) => (
        <Log label={t.logOf(url)} lines={deliveries?.map((delivery) => deliveryLine(t, delivery))} empty={t.logEmpty} />
      )}
    </Loaded>
  );
}
