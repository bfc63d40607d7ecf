/*
 * Edits the one loyalty programme of the restaurant. The stored record becomes text fields through
 * programValues, typing changes only that draft, and readProgram turns it back into numbers or
 * refuses it. A save carries the version the draft came from, and its answer replaces the cached
 * record. Version 0 stands for a programme not saved yet.
 */
import { View } from "react-native";
import type { TillLoyaltyProgram } from "../../core/api/ownTill/tillSalesRules";
import { sameJson } from "../../core/sameJson";
import type { EditingTabProps } from "../kit/context";
import { SideBySide } from "../kit/form/SideBySide";
import { useRecordForm } from "../kit/form/useRecordForm";
import { Card, CheckRow, FieldNote, kit, Note, SubmitRow, TextField, useDirtyFlags, useDirtyMark } from "../kit/kit";
import { programQuery, saveTillLoyalty } from "./loyaltyClient";
import { PROGRAM_NAME_LENGTH, type ProgramValues, programValues, readProgram } from "./programForm";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";

export function ProgramCard({ ctx, report, program }: EditingTabProps & { program: TillLoyaltyProgram }) {
  const { c } = ctx;
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const { draft, change, locked, valid, submit } = useRecordForm({
    list: programQuery(ctx),
    // The cached value is the record itself, not a list to search.
    find: (stored) => stored,
    stored: program,
    draftOf: (stored) => programValues(stored ?? program, ctx.locale),
    fieldsOf: readProgram,
    // Compares texts in the form's own format, so typing a value and then restoring it counts as
    // no change.
    changed: (typed, stored) => !sameJson(typed, programValues(stored ?? program, ctx.locale)),
    // `from` may be missing, and then the version of the programme on screen is the expected one.
    save: ({ from, fields }) =>
      saveTillLoyalty(ctx.placeId, ctx.token, { expected_version: (from ?? program).version, ...fields }),
    put: (_, saved: TillLoyaltyProgram) => saved,
  });
  // Reports unsaved typing to the page under this tab's own key.
  useDirtyMark(useDirtyFlags(report), "loyalty", submit.dirty);
  // `active` is left out because it is a boolean with a check row; the other names serve as keys
  // of both the draft and the copy.
  const field = (name: Exclude<keyof ProgramValues, "active">) => ({
    label: t[name],
    value: draft[name],
    onChangeText: (text: string) => change({ [name]: text }),
    editable: !locked,
  });

  // The first save must be possible with untouched values, which is why SubmitRow is also ready at
  // version 0 as long as the fields are valid.
  return (
    <Card testID="till-program">
      <Note>{t.lead}</Note>
      <TextField {...field("name")} maxLength={PROGRAM_NAME_LENGTH} />
      <CheckRow
        label={t.active}
        checked={draft.active}
        disabled={locked}
        onPress={() => change({ active: !draft.active })}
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
        {...submit}
        c={c}
        ready={submit.ready || (valid && program.version === 0)}
        label={t.save}
        saved={c.saved}
        cancelHeld
      />
    </Card>
  );
}
