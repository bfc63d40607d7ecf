/*
 * Shows one employee's pay for the chosen days and opens the forms that change it. The amounts
 * come from `payee` and are put into words by payLines; nothing is added up here. Each form has a
 * name, and the one matching `forms.open` is drawn, so at most one stands open. A save comes back
 * through `onSaved` and leaves a note until a link here opens another form.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { Day } from "../../core/api/common";
import { textStyle } from "../../ui/tokens";
import type { TabProps } from "../kit/context";
import { kit, Note, type OpenForms, OpenLink } from "../kit/kit";
import type { Days } from "../kit/sheet/days";
import { formName } from "../kit/sheet/EmployeeCards";
import { SavedNote } from "../kit/sheet/SavedNote";
import { SheetLine } from "../kit/sheet/SheetLine";
import { minorText } from "../kit/tillFormats";
import { hoursOf } from "../kit/tillTime";
import { keysOf } from "../kit/useTillRead";
import { AdjustmentForm, RemoveAdjustmentForm } from "./AdjustmentForms";
import { adjustmentLine, earningLines, termsLine } from "./payLines";
import { overHalf, type Payee } from "./payRules";
import { TermsForm } from "./TermsForm";
import { tillSetupPayCopy } from "./tillSetupPayCopy";

/** What one employee has earned in the period. Every figure is the backend's. */
export function Payslip({ ctx, forms, payee, days }: TabProps & { forms: OpenForms; payee: Payee; days: Days }) {
  const { locale } = ctx;
  const t = tillSetupPayCopy[locale];
  // The employee's id goes into each form name, so a form opened for one person doesn't open on
  // another's payslip.
  const terms = formName(payee.id, "terms");
  const add = formName(payee.id, "add");
  // Null means there is nothing to report. The object is needed because a save may come without a
  // day, as that of new terms does, and must still show the note.
  const [saved, setSaved] = useState<{ day?: Day } | null>(null);
  // Opening a form drops the note of the last save, so it can't be taken for the result of the
  // form now open.
  const link = { forms, onOpen: () => setSaved(null) };
  const form = { ctx, forms, onSaved: (day?: Day) => setSaved({ day }) };
  // Missing terms and an empty list both lead to the text about no terms. The earning lines are
  // keyed by their own text, so the lines of one payslip must differ from each other; each part of
  // the pay has its own wording.
  return (
    <>
      {payee.active ? null : <Note tone="warn">{t.off}</Note>}
      <View>
        {payee.terms?.length ? (
          payee.terms.map((each) => <Note key={each.valid_from}>{termsLine(each, locale)}</Note>)
        ) : (
          <Note>{t.noTerms}</Note>
        )}
        <Note>{t.worked(hoursOf(payee.minutes, locale), payee.days)}</Note>
      </View>
      {payee.open_periods ? <Note tone="warn">{t.open}</Note> : null}
      {earningLines(payee, locale).map((line) => (
        <Text key={line} selectable style={earning}>
          {line}
        </Text>
      ))}
      {payee.adjustments?.map((adjustment) => {
        // The line also goes into the remove link's accessibility label, so several such links can
        // be told apart when read aloud.
        const line = adjustmentLine(adjustment, locale);
        // The adjustment's id is added because an employee can have several, each with a form of
        // its own.
        const name = formName(payee.id, "remove", adjustment.id);
        return (
          <SheetLine
            key={adjustment.id}
            text={line}
            actions={<OpenLink danger {...link} name={name} label={t.remove} accessibilityLabel={t.removeFor(line)} />}
          >
            {forms.open === name ? <RemoveAdjustmentForm {...form} name={name} adjustment={adjustment} /> : null}
          </SheetLine>
        );
      })}
      {overHalf(payee) ? <Note tone="warn">{t.overHalf}</Note> : null}
      <View style={kit.item}>
        <Text selectable style={kit.formTitle}>
          {t.total(minorText(payee.total_minor))}
        </Text>
        <View style={kit.actions}>
          <OpenLink
            {...link}
            name={terms}
            icon="pencil-outline"
            label={t.editTerms}
            accessibilityLabel={t.editTermsFor(payee.name)}
          />
          <OpenLink
            {...link}
            name={add}
            icon="plus"
            label={t.addAdjustment}
            accessibilityLabel={t.addAdjustmentFor(payee.name)}
            style={kit.selfStart}
          />
        </View>
      </View>
      {saved ? <SavedNote ctx={ctx} keys={[keysOf(ctx).pay]} day={saved.day} shown={days} /> : null}
      {forms.open === terms ? <TermsForm {...form} name={terms} payee={payee} days={days} /> : null}
      {forms.open === add ? <AdjustmentForm {...form} name={add} payee={payee} days={days} /> : null}
    </>
  );
}

/**
 * Declared below the component that uses it; this works because it is read on rendering, after the
 * module has been evaluated.
 */
const earning = textStyle("body");
