/*
 * Edits an employee's pay terms: a rate with its amount, a percent with its share, and the day
 * they start. The draft opens from the last of the stored terms, and `termsBody` turns it into the
 * body to send, or null. After a save that same body is written into the cached pay sheets, and
 * then the shared effects run.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillPaySheet, TillPayTerms } from "../../core/api/ownTill/tillStaff";
import { ChipChoice } from "../kit/kit";
import type { Days } from "../kit/sheet/days";
import { DayField, FieldRow, FigureField } from "../kit/sheet/fields";
import { optionsOf } from "../kit/sheet/optionsOf";
import { SheetForm } from "../kit/sheet/SheetForm";
import { useFormTitle } from "../kit/sheet/useFormTitle";
import { useSheetForm } from "../kit/sheet/useSheetForms";
import { setTillPayTerms } from "../kit/sheet/workClient";
import { keysOf } from "../kit/useTillRead";
import { type Payee, termsAfter, termsBody, termsDraft } from "./payRules";
import { tillSetupPayCopy } from "./tillSetupPayCopy";
import { type PayFormProps, usePayEffects } from "./usePayEffects";

export function TermsForm({ ctx, forms, name, onSaved, payee, days }: PayFormProps & { payee: Payee; days: Days }) {
  const t = tillSetupPayCopy[ctx.locale];
  const titled = useFormTitle();
  const client = useQueryClient();
  const { touches, refresh, saved } = usePayEffects(ctx, onSaved);
  // Gets the body that was sent, because `send` resolves with it. `setQueriesData` matches keys by
  // their beginning, so the sheets cached for other periods change too, not only the one on
  // screen. A query without data stays without it, and other employees are returned as they are.
  // `termsAfter` replaces terms that start on the same day and otherwise puts the new ones in
  // their place by date.
  const onSuccess = (sent: TillPayTerms) => {
    const changed = (each: Payee) =>
      each.id === payee.id ? { ...each, terms: termsAfter(each.terms ?? [], sent) } : each;
    // The answer is empty, and the form may open again before the sheet has been read, or when it can't be.
    client.setQueriesData<TillPaySheet>(
      { queryKey: keysOf(ctx).pay },
      (sheet) => sheet && { ...sheet, staff: sheet.staff?.map(changed) },
    );
    // Called without a day, unlike the adjustment form. The cache already holds the new terms by
    // now.
    saved();
  };
  // The last entry is the latest, as the list runs by date; with no terms it is undefined. The
  // start is proposed from the period shown, not from the old terms: terms from 2025-05-05 opened
  // with 2026-11-01 as first day give a draft from 2026-11-01.
  const opening = () => termsDraft(payee.terms?.at(-1), days.first, ctx.locale);
  const { draft, change, write } = useSheetForm({ forms, name }, opening, { touches, onSuccess });
  // A hidden field keeps its text in the draft. Once its choice is "none", the body carries 0 for
  // it, even if the text left there is "x".
  const body = termsBody(draft);
  const editable = !write.pending;
  // Eleven characters leave room for an amount typed with spaces, such as "10 000 000", which is
  // sent as 1 000 000 000 minor units. Six are enough for a share of "100,00".
  return (
    <SheetForm
      ctx={ctx}
      forms={forms}
      name={name}
      title={titled(t.editTerms, t.editTermsFor(payee.name))}
      write={write}
      send={body && (() => setTillPayTerms(ctx.placeId, ctx.token, payee.id, body).then(() => body))}
      invalid={t.invalidTerms}
      ownTexts={{ failed: t.failed }}
      onRefresh={refresh}
    >
      <ChipChoice
        radio
        label={t.rate}
        options={optionsOf(["none", "hour", "shift", "month"], t.rates)}
        value={draft.base}
        onChange={(base) => change({ base })}
        disabled={!editable}
      />
      {draft.base === "none" ? null : (
        <FieldRow>
          <FigureField
            label={t.amount}
            maxLength={11}
            keyboardType="number-pad"
            value={draft.amount}
            onChangeText={(amount) => change({ amount })}
            editable={editable}
          />
        </FieldRow>
      )}
      <ChipChoice
        radio
        label={t.percentKind}
        options={optionsOf(["none", "sales", "revenue"], t.percents)}
        value={draft.percent}
        onChange={(percent) => change({ percent })}
        disabled={!editable}
      />
      <FieldRow>
        {draft.percent === "none" ? null : (
          <FigureField
            label={t.percent}
            maxLength={6}
            keyboardType="decimal-pad"
            value={draft.share}
            onChangeText={(share) => change({ share })}
            editable={editable}
          />
        )}
        <DayField
          label={t.validFrom}
          value={draft.from}
          onChangeText={(from) => change({ from })}
          editable={editable}
        />
      </FieldRow>
    </SheetForm>
  );
}
