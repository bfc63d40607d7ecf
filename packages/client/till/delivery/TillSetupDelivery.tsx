/*
 * Edits the delivery districts, each with a fee and a minimum. The outer component reads the
 * stored setup and shows the form once it is loaded. `useRecordForm` holds the draft as rows of
 * typed text; `readZones` turns the rows into fields to send, and the answer takes the place of
 * the cached setup. Each district reports only what changed in it, and the form merges that into
 * its row.
 */
import { StyleSheet, View } from "react-native";
import type { TillDelivery } from "../../core/api/ownTill/tillSalesRules";
import { sameJson } from "../../core/sameJson";
import { spacing } from "../../ui/tokens";
import { getTillDelivery, saveTillDelivery } from "../kit/client";
import type { EditingTabProps, TillSetupContext } from "../kit/context";
import { SideBySide } from "../kit/form/SideBySide";
import { useRecordForm } from "../kit/form/useRecordForm";
import { Card, CheckRow, kit, Loaded, Note, SubmitRow, TextField, useDirtyFlags, useDirtyMark } from "../kit/kit";
import { keysOf, tillQuery, useTillQuery } from "../kit/useTillRead";
import { type DistrictRow, deliveryForm, readZones } from "./deliveryForm";
import { tillSetupDeliveryCopy } from "./tillSetupDeliveryCopy";

/**
 * The screen's read and the form's `list` both come from here, so a save lands in the same cache
 * entry that the screen shows.
 */
const deliveryQuery = (ctx: TillSetupContext) => tillQuery(ctx, keysOf(ctx).delivery, getTillDelivery);

export function TillSetupDelivery({ ctx, report }: EditingTabProps) {
  const read = useTillQuery(deliveryQuery(ctx));
  return (
    <Loaded c={ctx.c} read={read} card>
      {(setup) => <Districts ctx={ctx} report={report} setup={setup} />}
    </Loaded>
  );
}

/**
 * With no setup stored, the form starts from an empty list of zones.
 */
const rowsOf = (setup: TillDelivery | null) => deliveryForm(setup?.zones ?? []);

function Districts({ ctx, report, setup }: EditingTabProps & { setup: TillDelivery }) {
  const { c } = ctx;
  const t = tillSetupDeliveryCopy[ctx.locale];
  const { draft, edit, locked, valid, submit } = useRecordForm({
    list: deliveryQuery(ctx),
    // The cache holds one setup, not a list of records, so what is stored is itself the record to
    // find.
    find: (stored) => stored,
    stored: setup,
    draftOf: rowsOf,
    fieldsOf: readZones,
    // The stored zones are turned into rows first, so that text is compared with text. Typing a
    // value and then restoring it leaves the form unchanged.
    changed: (typed, stored) => !sameJson(typed, rowsOf(stored)),
    // `expected_version` tells the server which version the edit began from; 0 stands for a setup
    // that had none.
    save: ({ from, fields }) =>
      saveTillDelivery(ctx.placeId, ctx.token, { expected_version: from?.version ?? 0, ...fields }),
    // The answer replaces the cached setup whole, so its new version is the one the next save
    // starts from.
    put: (_, saved: TillDelivery) => saved,
  });
  // Reports unsaved changes to the parent under the tab's own name.
  useDirtyMark(useDirtyFlags(report), "delivery", submit.dirty);

  return (
    <View style={kit.readable}>
      <Card>
        <Note>{t.lead}</Note>
        <View>
          {draft.map((row) => (
            <District
              key={row.district}
              t={t}
              row={row}
              locked={locked}
              onChange={(change) =>
                edit((rows) => rows.map((each) => (each.district === row.district ? { ...each, ...change } : each)))
              }
            />
          ))}
        </View>
        <Note>{t.amountsNote}</Note>
        {valid ? null : <Note tone="alert">{t.invalid}</Note>}
        {draft.some(({ on }) => on) ? null : <Note tone="warn">{t.none}</Note>}
      </Card>
      <Card>
        <Note>{t.couriers}</Note>
        <Note>{t.privacy}</Note>
        <SubmitRow {...submit} c={c} label={t.save} saved={c.saved} cancelHeld />
      </Card>
    </View>
  );
}

type DistrictProps = {
  /**
   * Typed by the Russian texts, though the texts of the current language are passed.
   */
  t: (typeof tillSetupDeliveryCopy)["ru"];
  row: DistrictRow;
  locked: boolean;
  /**
   * Takes only the changed fields; the parent spreads them over the row of the same district and
   * leaves the other rows as they are.
   */
  onChange: (change: Partial<DistrictRow>) => void;
};

/**
 * Switching a district off hides its amounts but sends only `on`, so what was typed stays in the
 * draft and returns when it is switched on again.
 */
function District({ t, row, locked, onChange }: DistrictProps) {
  const name = t.districts[row.district];
  // `amount` serves as the label's key, the row's field and the key of the change, so both inputs
  // share this code. The text is kept as typed; reading it as a number is left to `readZones`.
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
