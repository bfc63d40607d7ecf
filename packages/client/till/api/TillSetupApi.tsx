/*
 * Lays out the API tab: a lead text with the base address, then the cards for keys and webhooks.
 * Both cards get the same `ctx` and `now`, so the ages they show are counted from one moment.
 */
import { View } from "react-native";
import { API_BASE_URL } from "../../core/http/endpoints";
import type { TabProps } from "../kit/context";
import { kit, Note } from "../kit/kit";
import { useNow } from "../kit/useNow";
import { ApiKeys } from "./ApiKeys";
import { tillSetupApiCopy } from "./tillSetupApiCopy";
import { Webhooks } from "./Webhooks";

/** Read-only access of outside systems to the till's data. */
export function TillSetupApi({ ctx }: TabProps) {
  const t = tillSetupApiCopy[ctx.locale];
  // `useNow` is asked for 30 000 here, once for the tab, so the cards need no timers of their own.
  const now = useNow(30_000);
  return (
    <View style={kit.readable}>
      <View style={kit.group}>
        <Note>{t.lead}</Note>
        <Note>{t.address(`${API_BASE_URL}/api/v1/open/`)}</Note>
      </View>
      <ApiKeys ctx={ctx} now={now} />
      <Webhooks ctx={ctx} now={now} />
    </View>
  );
}
