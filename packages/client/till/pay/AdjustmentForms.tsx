/*
 * Holds two forms of the payslip: one adds a bonus or a deduction for an employee, the other
 * removes one and asks why. Both keep their draft in `useSheetForm` and hand `SheetForm` a `send`
 * that stays null until the draft is complete. What has to happen around a save comes from
 * `usePayEffects`, which gets the payslip's `onSaved`.
 */
import { View } from "react-native";
import type { TillPayAdjustment } from "../../core/api/ownTill/tillStaff";
import { createRequestId } from "../../core/http/requestIdentity";
import { CheckRow, ChipChoice, Group, kit, Note, RadioRow } from "../kit/kit";
import { almatyToday, type Days, todayOrFirst } from "../kit/sheet/days";
import { DayField, FieldRow, FigureField, ReasonField } from "../kit/sheet/fields";
import { optionsOf } from "../kit/sheet/optionsOf";
import { readReason } from "../kit/sheet/readReason";
import { SheetForm } from "../kit/sheet/SheetForm";
import { useFormTitle } from "../kit/sheet/useFormTitle";
import { useSheetForm } from "../kit/sheet/useSheetForms";
import { addTillPayAdjustment, deleteTillPayAdjustment } from "../kit/sheet/workClient";
import { dayText } from "../kit/tillTime";
import { adjustmentLine } from "./payLines";
import { type AdjustmentDraft, adjustmentBody, GROUNDS, needsConsent, type Payee, tipsOverHalf } from "./payRules";
import { tillSetupPayCopy } from "./tillSetupPayCopy";
import { type PayFormProps, usePayEffects } from "./usePayEffects";

/**
 * Grounds show only for a deduction, and the consent box only for grounds that need it. Pressing a
 * ground clears the consent, so a tick given for one ground can't carry over to another. Switching
 * to a bonus leaves the ground in the draft, but `adjustmentBody` then sends no ground and no
 * consent.
 */
export function AdjustmentForm({
  ctx,
  forms,
  name,
  onSaved,
  payee,
  days,
}: PayFormProps & { payee: Payee; days: Days }) {
  const t = tillSetupPayCopy[ctx.locale];
  const titled = useFormTitle();
  const { touches, refresh, saved } = usePayEffects(ctx, onSaved);
  // The id is part of the draft, so sending the same draft again after a failure repeats the id.
  // The day is kept as text, in the form the user may type it.
  const opening = (): AdjustmentDraft => ({
    id: createRequestId(),
    staff_id: payee.id,
    day: dayText(todayOrFirst(days, almatyToday())),
    kind: "bonus",
    amount: "",
    reason: "",
    ground: null,
    consent: false,
  });
  // The promise made in `send` resolves with the day that was sent and not with the server's
  // answer, so that day is what `saved` receives.
  const { draft, change, write } = useSheetForm({ forms, name }, opening, { touches, onSuccess: saved });
  // Worked out anew on each render. Typed "500" becomes 50 000 minor units; an amount of "0", a
  // blank reason or a deduction without a ground gives null, and then there is nothing to send.
  const body = adjustmentBody(draft);
  // The fields are locked while the request runs, so the screen keeps showing what was sent.
  const editable = !write.pending;
  // The complaint about invalid input waits until an amount or a reason is typed, so a form just
  // opened shows none. The warning about half of the pay is only a note and doesn't hold back the
  // sending.
  return (
    <SheetForm
      ctx={ctx}
      forms={forms}
      name={name}
      title={titled(t.addAdjustment, t.addAdjustmentFor(payee.name))}
      write={write}
      send={body && (() => addTillPayAdjustment(ctx.placeId, ctx.token, body).then(() => body.day))}
      invalid={(draft.amount !== "" || draft.reason !== "") && t.invalidAdjustment}
      ownTexts={{ failed: t.failed }}
      onRefresh={refresh}
      footnote={t.lawNote}
    >
      <ChipChoice
        radio
        unlabelled
        label={t.kind}
        options={optionsOf(["bonus", "deduction"], t.kinds)}
        value={draft.kind}
        onChange={(kind) => change({ kind })}
        disabled={!editable}
      />
      {draft.kind === "bonus" ? (
        <Note>{t.bonusHint}</Note>
      ) : (
        <Group kind="radio" label={t.ground}>
          {GROUNDS.map((ground) => (
            <RadioRow
              key={ground}
              label={t.grounds[ground]}
              hint={t.groundLaw[ground]}
              checked={draft.ground === ground}
              disabled={!editable}
              onPress={() => change({ ground, consent: false })}
            />
          ))}
        </Group>
      )}
      {draft.kind === "deduction" && needsConsent(draft.ground) ? (
        <View style={kit.item}>
          <CheckRow
            label={t.consent}
            checked={draft.consent}
            disabled={!editable}
            onPress={() => change({ consent: !draft.consent })}
          />
        </View>
      ) : null}
      <FieldRow>
        <FigureField
          label={t.amount}
          maxLength={11}
          keyboardType="number-pad"
          value={draft.amount}
          onChangeText={(amount) => change({ amount })}
          editable={editable}
        />
        <DayField label={t.day} value={draft.day} onChangeText={(day) => change({ day })} editable={editable} />
      </FieldRow>
      <ReasonField
        label={t.reason}
        value={draft.reason}
        onChangeText={(reason) => change({ reason })}
        editable={editable}
      />
      {tipsOverHalf(payee, draft) ? (
        <Note tone="warn" live>
          {t.overHalf}
        </Note>
      ) : null}
    </SheetForm>
  );
}

/**
 * The adjustment is removed by its id, and the reason goes with the request. The title quotes the
 * same line the payslip shows, so it is clear which adjustment is meant.
 */
export function RemoveAdjustmentForm({
  ctx,
  forms,
  name,
  onSaved,
  adjustment,
}: PayFormProps & { adjustment: TillPayAdjustment }) {
  const t = tillSetupPayCopy[ctx.locale];
  const effects = usePayEffects(ctx, onSaved);
  const { draft, change, write } = useSheetForm({ forms, name }, () => ({ reason: "" }), effects);
  // While no reason can be read from the text, `send` is null and nothing can be removed.
  const reason = readReason(draft.reason);
  // Any kind other than "bonus" takes the deduction's wording. The label serves as both the button
  // and part of the title.
  const label = t.confirmRemove[adjustment.kind === "bonus" ? "bonus" : "deduction"];
  const titled = useFormTitle();
  return (
    <SheetForm<unknown>
      ctx={ctx}
      forms={forms}
      name={name}
      title={titled(label, t.removeFor(adjustmentLine(adjustment, ctx.locale)))}
      write={write}
      send={reason ? () => deleteTillPayAdjustment(ctx.placeId, ctx.token, adjustment.id, { reason }) : null}
      label={label}
      danger
      ownTexts={{ failed: t.failed }}
      onRefresh={effects.refresh}
    >
      <ReasonField
        label={t.removeReason}
        value={draft.reason}
        onChangeText={(reason) => change({ reason })}
        editable={!write.pending}
      />
    </SheetForm>
  );
}
