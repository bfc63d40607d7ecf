/*
 * Shows the pay sheet for a month or half of it, with the total, an Excel export and a payslip for
 * each employee. The month and the part are one state, and `payDays` turns them into the first and
 * last day used by the read, the export and the payslips. Each change of period goes through
 * `show`, which asks `dismiss` first.
 */
import { useState } from "react";
import { Text } from "react-native";
import { useExport } from "../../core/files/useExport";
import type { TabProps } from "../kit/context";
import { Card, ChipChoice, ExcelButton, kit, Loaded, Note } from "../kit/kit";
import { almatyToday, monthTitle } from "../kit/sheet/days";
import { EmployeeCards } from "../kit/sheet/EmployeeCards";
import { optionsOf } from "../kit/sheet/optionsOf";
import { StepChips } from "../kit/sheet/StepChips";
import { sheetCopy } from "../kit/sheet/sheetCopy";
import { useDaysRead } from "../kit/sheet/useDaysRead";
import { useSheetForms } from "../kit/sheet/useSheetForms";
import { useToday } from "../kit/sheet/useToday";
import { exportTillPay, getTillPaySheet } from "../kit/sheet/workClient";
import { keepingSums, minorText } from "../kit/tillFormats";
import { dayText, monthDays, shiftMonth } from "../kit/tillTime";
import { keysOf } from "../kit/useTillRead";
import { Payslip } from "./Payslip";
import { type MonthPart, payDays } from "./payRules";
import { tillSetupPayCopy } from "./tillSetupPayCopy";

/** What the staff have earned in a month, or in one half of it. */
export function TillSetupPay({ ctx }: TabProps) {
  const { placeId, token, locale } = ctx;
  const t = tillSetupPayCopy[locale];
  // Cuts a day such as "2026-12-05" down to "2026-12". Months in this form sort as text in order
  // of time, which the `>=` below relies on.
  const thisMonth = useToday().slice(0, 7);
  // The current month is only the starting value; if a new month begins while the screen is open,
  // the month shown stays.
  const [{ month, part }, setShown] = useState<{ month: string; part: MonthPart }>({ month: thisMonth, part: "whole" });
  // "2027-02" with "second" gives 2027-02-16 to 2027-02-28.
  const days = payDays(month, part);
  const { first, last } = days;
  const read = useDaysRead(ctx, keysOf(ctx).pay, getTillPaySheet, days);
  const { forms, dismiss } = useSheetForms();
  const file = useExport(
    () => exportTillPay(placeId, token, { first_day: first, last_day: last, lang: locale }),
    token,
  );
  // The change is passed as a callback, so the period moves only when `dismiss` runs it.
  const show = (month: string, part: MonthPart) =>
    dismiss(() => {
      // An export made for the previous period must not stand beside the new one.
      file.reset();
      setShown({ month, part });
    });
  // The second half's label needs the length of the month, as its last day varies.
  const parts = { whole: t.whole, first: t.firstHalf, second: t.secondHalf(monthDays(month)) };

  // A step of 0 goes to the current month, read at the moment of the press; other steps count from
  // the month shown, and the part is kept. The cards are keyed by the period, so a new one mounts
  // them afresh and drops state such as a payslip's note of a save.
  return (
    <>
      <Card style={!ctx.wide && kit.readable}>
        <Note>{t.lead}</Note>
        <StepChips
          locale={locale}
          title={`${monthTitle(month, locale)} · ${t.period(dayText(first), dayText(last))}`}
          present="thisMonth"
          atPresent={month === thisMonth}
          atEnd={month >= thisMonth}
          onStep={(step) => show(step === 0 ? almatyToday().slice(0, 7) : shiftMonth(month, step), part)}
        />
        <ChipChoice
          radio
          unlabelled
          label={t.whole}
          options={optionsOf(["whole", "first", "second"], parts)}
          value={part}
          onChange={(part) => show(month, part)}
        />
        {read.data ? (
          <Text selectable style={kit.formTitle}>
            {keepingSums(t.totalAll(minorText(read.data.total_minor)))}
          </Text>
        ) : null}
        <ExcelButton texts={sheetCopy[locale]} file={file} disabled={!read.data} />
      </Card>
      <Loaded card c={ctx.c} read={read}>
        {({ staff }) => (
          <EmployeeCards key={first + last} ctx={ctx} staff={staff} forms={forms}>
            {(payee, forms) => <Payslip ctx={ctx} forms={forms} payee={payee} days={days} />}
          </EmployeeCards>
        )}
      </Loaded>
    </>
  );
}
