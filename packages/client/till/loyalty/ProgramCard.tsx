import { View } from "react-native";
import type { TillLoyaltyProgram } from "../../core/api/ownTill/tillSalesRules";
import type { EditingTabProps } from "../kit/context";
import { SideBySide } from "../kit/form/SideBySide";
import { useWholeDraft } from "../kit/form/useWholeDraft";
import { Card, CheckRow, FieldNote, kit, Note, SubmitRow, TextField, useDirtyFlags, useDirtyMark } from "../kit/kit";
import { keysOf } from "../kit/useTillRead";
import { saveTillLoyalty } from "./loyaltyClient";
import { PROGRAM_NAME_LENGTH, type ProgramValues, programValues, readProgram } from "./programForm";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";

type ProgramCardProps = EditingTabProps & {
  program: TillLoyaltyProgram;
  /** its version may be about to change */
  rereading: boolean;
};

export function ProgramCard({ ctx, report, program, rereading }: ProgramCardProps) {
  const { c } = ctx;
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const { values, valid, changed, write, edit, submit, refresh } = useWholeDraft({
    queryKey: keysOf(ctx).loyalty,
    stored: { version: program.version, values: programValues(program, ctx.locale) },
    read: readProgram,
    save: (body) => saveTillLoyalty(ctx.placeId, ctx.token, body),
  });
  useDirtyMark(useDirtyFlags(report), "loyalty", changed);
  const field = (name: Exclude<keyof ProgramValues, "active">) => ({
    label: t[name],
    value: values[name],
    onChangeText: (text: string) => edit({ ...values, [name]: text }),
    editable: !write.locked,
  });

  return (
    <Card testID="till-program">
      <Note>{t.lead}</Note>
      <TextField {...field("name")} maxLength={PROGRAM_NAME_LENGTH} />
      <CheckRow
        label={t.active}
        checked={values.active}
        disabled={write.locked}
        onPress={() => edit({ ...values, active: !values.active })}
      />
      <SideBySide
        first={<TextField {...field("accrual")} maxLength={6} keyboardType="decimal-pad" />}
        second={<TextField {...field("cap")} maxLength={6} keyboardType="decimal-pad" />}
      />
      <View style={kit.group}>
        <TextField {...field("lapse")} maxLength={4} keyboardType="number-pad" />
        <Note>{t.lapseNote}</Note>
      </View>
      <View style={kit.group}>
        <TextField {...field("gift")} maxLength={6} keyboardType="number-pad" />
        <Note>{t.giftNote}</Note>
      </View>
      <FieldNote problem={!valid && t.invalid} />
      <Note>{t.money}</Note>
      <SubmitRow
        c={c}
        write={write}
        ready={valid && (changed || program.version === 0) && !rereading}
        label={t.save}
        saved={c.saved}
        onSubmit={submit}
        onRefresh={refresh}
        cancelHeld
      />
    </Card>
  );
}
