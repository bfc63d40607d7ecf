/*
 * Shows the tables' QR codes as a grid that can be printed, and replaces a single code after a
 * question. The grid is drawn from the cached list, so a renewed code appears by being written
 * into that cache. A renewal goes from `ask` to `renew.send`, and its outcome either closes the
 * question or leaves it open with the problem. Three table ids in state say where the question,
 * the success note and the problem belong.
 */
import { useQueryClient } from "@tanstack/react-query";
import { use, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { TillTableCode } from "../../core/api/ownTill/till";
import { readAgain, useWrite } from "../../core/write/useWrite";
import { Button } from "../../ui/buttons/Button";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { LazyQrCode } from "../../ui/text/LazyQrCode";
import { colors, radii, spacing } from "../../ui/tokens";
import { getTableCodes, renewTableCode } from "../kit/client";
import type { TabProps } from "../kit/context";
import { Card, kit, LinkAction, Loaded, Note, ProblemNote, useFocusLater } from "../kit/kit";
import { refused, tillProblem } from "../kit/tillProblem";
import { changeCached, TabShown, tillQuery, useTillQuery } from "../kit/useTillRead";
import { tableCodesKey } from "./useFloorEditor";

/**
 * The blank square for a withheld code has the same side, so the grid keeps its shape when a code
 * goes away.
 */
const SIDE = 168;

/** The codes that guests scan at their tables. */
export function TableCodesCard({ ctx }: TabProps) {
  const { c } = ctx;
  const t = c.floor.qr;
  const client = useQueryClient();
  const query = tillQuery(ctx, tableCodesKey(ctx), getTableCodes);
  const read = useTillQuery(query);
  const focus = useFocusLater();
  const shown = use(TabShown);
  // One id for the whole card: asking about another table closes the question that was open.
  const [asking, setAsking] = useState<string | null>(null);
  const [renewed, setRenewed] = useState<string | null>(null);
  // This id stays after the error has been cleared, so it decides where a problem stands, not
  // whether there is one.
  const [failed, setFailed] = useState<string | null>(null);

  // Swaps the entry with the same table_id and leaves the order, the other codes and the place
  // name as they are.
  const put = (code: TillTableCode) =>
    changeCached(client, query, (cached) => ({
      ...cached,
      tables: cached.tables.map((each) => (each.table_id === code.table_id ? code : each)),
    }));
  // The pressed link gives way to the question, so the focus is sent to the table's item, which
  // remains. `close` does the same when the question goes.
  const ask = (tableId: string) => {
    setRenewed(null);
    setAsking(tableId);
    focus.next(tableId);
  };
  const close = (tableId: string) => {
    setAsking(null);
    focus.next(tableId);
  };
  // Not frozen: every request makes another code, so a repeat could never be the same write.
  const renew = useWrite({
    call: (old: TillTableCode) => renewTableCode(ctx.placeId, ctx.token, old.table_id),
    // The code from the answer goes into the cache before the question closes, so the success note
    // stands beside the new code.
    onSuccess: (code, old) => {
      put(code);
      close(old.table_id);
      setRenewed(old.table_id);
    },
    // After a refusal the old code stays on show. After any other error, such as a lost answer,
    // the outcome is unknown. The blank url is then put in before the list is read again, so that
    // the fresh list replaces it and not the other way round. The question stays open, with the
    // problem inside it.
    onError: (error, old) => {
      setFailed(old.table_id);
      if (refused(error)) return;
      put({ ...old, url: "" }); // it may be dead: nobody must print it before the list has been read again
      readAgain(client, [query.queryKey]);
    },
  });
  // News of a code stand beside it: the top of the card may be screens away.
  const problem = (
    <ProblemNote problem={renew.error ? tillProblem(renew.error) : null} c={c} onRefresh={read.refetch} />
  );

  // On a wide screen the right margin leaves out the width of the side column, which keeps this
  // card under the zones.
  return (
    <Card title={t.title} style={ctx.wide ? styles.underZones : kit.readable} testID="till-table-codes">
      <Loaded c={c} read={read}>
        {({ place_name, tables }) => (
          <>
            <Note>{t.lead}</Note>
            {failed === asking ? null : problem}
            {tables?.length ? null : <Note>{t.empty}</Note>}
            {/* The page's styles print it alone. A hidden tab is still there, and stays off the paper. */}
            <View id={shown && tables?.length ? "for-paper" : undefined} style={styles.grid}>
              {tables?.map((code) => (
                <View key={code.table_id} ref={focus.ref(code.table_id)} style={styles.item}>
                  {code.url ? (
                    <LazyQrCode value={code.url} size={SIDE} label={t.qrOf(code.table_name)} />
                  ) : (
                    <View style={styles.withheld} />
                  )}
                  <Text style={[kit.itemTitle, styles.centred]}>{t.caption(code.table_name, place_name)}</Text>
                  {code.zone ? <Text style={[kit.itemMeta, styles.centred]}>{code.zone}</Text> : null}
                  {renewed === code.table_id ? (
                    <Note tone="success" live style={styles.centred}>
                      {t.renewed(code.table_name)}
                    </Note>
                  ) : null}
                  {asking === code.table_id ? (
                    <SteadyView aimed style={styles.question}>
                      <Note tone="warn" alert style={styles.centred}>
                        {t.renewAsk}
                      </Note>
                      {failed === asking ? problem : null}
                      <Button label={t.renewYes} loading={renew.pending} onPress={() => renew.send(code)} />
                      <LinkAction
                        label={c.cancel}
                        disabled={renew.pending && !renew.waiting}
                        onPress={() => {
                          // Closing without a reset would leave the error behind: `asking` would
                          // no longer equal `failed`, and the problem would turn up at the top of
                          // the card.
                          renew.reset();
                          close(code.table_id);
                        }}
                        style={kit.selfCentre}
                      />
                    </SteadyView>
                  ) : (
                    <LinkAction
                      icon="refresh"
                      label={t.renew}
                      accessibilityLabel={t.renewOf(code.table_name)}
                      disabled={renew.pending}
                      onPress={() => ask(code.table_id)}
                      style={kit.selfCentre}
                    />
                  )}
                </View>
              ))}
            </View>
          </>
        )}
      </Loaded>
    </Card>
  );
}

/**
 * An item is 188 wide around a code of 168, which leaves 10 on either side.
 */
const styles = StyleSheet.create({
  underZones: { marginRight: kit.aside.width + spacing.lg },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: spacing.xl },
  item: { width: 188, alignItems: "center", gap: spacing.xs / 2 },
  withheld: { width: SIDE, height: SIDE, borderRadius: radii.control, backgroundColor: colors.surfaceSecondary },
  centred: { textAlign: "center" },
  question: { alignSelf: "stretch", gap: spacing.sm, paddingTop: spacing.sm },
});
