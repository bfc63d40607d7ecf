/*
 * Shows one API key with a link to its log of calls and, unless it is revoked, one for revoking
 * it. Revoking asks first, then sends the id, reads the key list again and closes the question.
 * The row draws from the keyView it is given, so it is the refreshed list that makes it show as
 * revoked. Calls is mounted only while the log is open and does its own read.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { View } from "react-native";
import type { TillApiKey } from "../../core/api/ownTill/till";
import type { TabProps } from "../kit/context";
import { kit, LinkAction, ListItem, Loaded, OpenLink, Question, useFrozenSubmit, useOpenForms } from "../kit/kit";
import { useTillRead } from "../kit/useTillRead";
import { apiKeysOf, getTillApiCalls, revokeTillApiKey } from "./apiClient";
import { callLine, keyLines } from "./apiLines";
import { Log } from "./Log";
import { tillSetupApiCopy } from "./tillSetupApiCopy";

type KeyProps = TabProps & { keyView: TillApiKey };

export function KeyRow({ ctx, keyView, now }: KeyProps & { now: number }) {
  const { c } = ctx;
  const { id, name, revoked_at } = keyView;
  const t = tillSetupApiCopy[ctx.locale];
  const client = useQueryClient();
  // The key under which ApiKeys reads its list, so invalidating it refreshes the data behind this
  // row.
  const list = apiKeysOf(ctx).keys;
  const forms = useOpenForms();
  const [logOpen, setLogOpen] = useState(false);
  const revoke = useFrozenSubmit({
    offline: "later",
    call: (keyId: string) => revokeTillApiKey(ctx.placeId, ctx.token, keyId),
    touches: [list],
    // The await holds the question open until the list has been fetched again. By then revoked_at
    // can be set and the revoke link gone, so close is also given "log", the link that remains.
    onSuccess: async () => {
      await client.invalidateQueries({ queryKey: list });
      forms.close("revoke", "log");
    },
  });
  const toggleLog = () => {
    // logOpen still has its value from before the press, so the list is refreshed on opening and
    // not on hiding.
    if (!logOpen) client.invalidateQueries({ queryKey: list });
    setLogOpen(!logOpen);
  };
  // A key that a refreshed list shows as revoked loses its question, even if forms still has it
  // open.
  const asking = forms.open === "revoke" && !revoked_at;

  return (
    <ListItem title={name} lines={keyLines(keyView, now, t, c.devices.ago)} active={asking}>
      <View style={kit.actions}>
        <LinkAction
          ref={forms.focus.ref("log")}
          label={logOpen ? t.hideCalls : t.calls}
          accessibilityLabel={logOpen ? t.hideCalls : t.callsOf(name)}
          onPress={toggleLog}
        />
        {revoked_at ? null : (
          <OpenLink forms={forms} name="revoke" danger label={t.revoke} accessibilityLabel={t.revokeOf(name)} />
        )}
      </View>
      {logOpen ? <Calls ctx={ctx} keyView={keyView} /> : null}
      {asking ? (
        <Question
          c={c}
          title={t.revokeOf(name)}
          warning={t.revokeConfirm}
          write={revoke}
          label={t.revokeYes}
          busyLabel={t.revokeYes}
          retryLabel={t.revokeYes}
          onSubmit={() => revoke.submit(() => id)}
          onCancel={() => forms.close("revoke")}
        />
      ) : null}
    </ListItem>
  );
}

function Calls({ ctx, keyView: { id, name } }: KeyProps) {
  const t = tillSetupApiCopy[ctx.locale];
  // The id goes into both the query key and the request, so the log that is read belongs to this
  // key.
  const read = useTillRead(ctx, apiKeysOf(ctx).calls(id), (placeId, token, signal) =>
    getTillApiCalls(placeId, token, id, signal),
  );
  return (
    <Loaded c={ctx.c} read={read}>
      {({ calls }) => <Log label={t.callsOf(name)} lines={calls?.map(callLine)} empty={t.callsEmpty} />}
    </Loaded>
  );
}
