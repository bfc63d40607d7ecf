import { StyleSheet, View } from "react-native";
import type { TillDelivery } from "../../core/api/ownTill/tillSalesRules";
import { spacing } from "../../ui/tokens";
import { getTillDelivery, saveTillDelivery } from "../kit/client";
import type { EditingTabProps } from "../kit/context";
import { SideBySide } from "../kit/form/SideBySide";
import { useWholeDraft } from "../kit/form/useWholeDraft";
import { Card, CheckRow, kit, Loaded, Note, SubmitRow, TextField, useDirtyFlags, useDirtyMark } from "../kit/kit";
import { keysOf, useTillRead } from "../kit/useTillRead";
import { type DistrictRow, deliveryForm, readZones } from "./deliveryForm";
import { tillSetupDeliveryCopy } from "./tillSetupDeliveryCopy";

export function TillSetupDelivery({ ctx, report }: EditingTabProps) {
  const read = useTillRead(ctx, keysOf(ctx).delivery, getTillDelivery);
  return (
    <Loaded c={ctx.c} read={read} card>
      {(setup) => <Districts ctx={ctx} report={report} setup={setup} rereading={read.isFetching} />}
    </Loaded>
  );
}

type DistrictsProps = EditingTabProps & {
  setup: TillDelivery;
  /** its version may be about to change */
  rereading: boolean;
};

function Districts({ ctx, report, setup, rereading }: DistrictsProps) {
  const { c } = ctx;
  const t = tillSetupDeliveryCopy[ctx.locale];
  const { values, valid, changed, write, edit, submit, refresh } = useWholeDraft({
    queryKey: keysOf(ctx).delivery,
    stored: { version: setup.version ?? 0, values: deliveryForm(setup.zones ?? []) },
    read: readZones,
    save: (body) => saveTillDelivery(ctx.placeId, ctx.token, body),
  });
  useDirtyMark(useDirtyFlags(report), "delivery", changed);

  return (
    <View style={kit.readable}>
      <Card>
        <Note>{t.lead}</Note>
        <View>
          {values.map((row) => (
            <District
              key={row.district}
              t={t}
              row={row}
              locked={write.locked}
              onChange={(change) => edit(values.map((each) => (each === row ? { ...row, ...change } : each)))}
            />
          ))}
        </View>
        <Note>{t.amountsNote}</Note>
        {valid ? null : <Note tone="alert">{t.invalid}</Note>}
        {values.some(({ on }) => on) ? null : <Note tone="warn">{t.none}</Note>}
      </Card>
      <Card>
        <Note>{t.couriers}</Note>
        <Note>{t.privacy}</Note>
        <SubmitRow
          c={c}
          write={write}
          ready={valid && changed && !rereading}
          label={t.save}
          saved={c.saved}
          onSubmit={submit}
          onRefresh={refresh}
          cancelHeld
        />
      </Card>
    </View>
  );
}

type DistrictProps = {
  t: (typeof tillSetupDeliveryCopy)["ru"];
  row: DistrictRow;
  locked: boolean;
  onChange: (change: Partial<DistrictRow>) => void;
};

function District({ t, row, locked, onChange }: DistrictProps) {
  const name = t.districts[row.district];
  const field = (amount: "fee" | "minimum") => (
    <TextField
      label={t[amount](name)}
      value={row[amount]}
      onChangeText={(text) => onChange({ [amount]: text })}
      maxLength={12}
      keyboardType="number-pad"
      editable={!locked}
    />
  );
  return (
    <View role="group" aria-label={name}>
      <CheckRow label={name} checked={row.on} disabled={locked} onPress={() => onChange({ on: !row.on })} />
      {row.on ? (
        <View style={styles.amounts}>
          <SideBySide first={field("fee")} second={field("minimum")} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ amounts: { paddingBottom: spacing.lg } });
