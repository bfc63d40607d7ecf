/*
 * Shows one week of work periods, with a card for each employee and the forms to add, correct or
 * remove a period. `useWeek` supplies the chosen Monday, the read, the open form and the chips
 * that change the week. `Loaded` passes the staff on to `EmployeeCards`, which draws `Periods` for
 * each person. At most one form is open per `forms` object, since its `open` holds a single name.
 */
import type { Day } from "../../core/api/common";
import type { TillWorkWeek } from "../../core/api/ownTill/tillStaff";
import { joined } from "../../core/format/joined";
import type { TabProps } from "../kit/context";
import { Card, kit, Loaded, Note, type OpenForms, OpenLink } from "../kit/kit";
import { EmployeeCards, formName } from "../kit/sheet/EmployeeCards";
import { RecordLinks } from "../kit/sheet/RecordLinks";
import { SheetLine } from "../kit/sheet/SheetLine";
import { StepChips } from "../kit/sheet/StepChips";
import { useWeek } from "../kit/sheet/useWeek";
import { getTillWorkSheet } from "../kit/sheet/workClient";
import { hoursOf } from "../kit/tillTime";
import { keysOf } from "../kit/useTillRead";
import { PeriodForm, RemovePeriodForm } from "./PeriodForms";
import { periodLine } from "./periodDraft";
import { tillSetupWorkCopy } from "./tillSetupWorkCopy";

/** The timesheet: when the staff clocked in and out, a week at a time. */
export function TillSetupWork({ ctx }: TabProps) {
  // `monday` is also the key of the cards below, so another week mounts them afresh and no state
  // inside them carries over.
  const { monday, read, forms, chips } = useWeek(ctx, keysOf(ctx).work, getTillWorkSheet);
  return (
    <Loaded card c={ctx.c} read={read}>
      {({ staff }) => (
        <>
          <Card style={!ctx.wide && kit.readable}>
            <Note>{tillSetupWorkCopy[ctx.locale].lead}</Note>
            <StepChips {...chips} />
          </Card>
          <EmployeeCards key={monday} ctx={ctx} staff={staff} forms={forms}>
            {(person, forms) => <Periods ctx={ctx} forms={forms} monday={monday} person={person} />}
          </EmployeeCards>
        </>
      )}
    </Loaded>
  );
}

type PeriodsProps = TabProps & { forms: OpenForms; monday: Day; person: TillWorkWeek["staff"][number] };

/**
 * The `forms` here are those that `EmployeeCards` hands to its child function, not the ones from
 * `useWeek`, whose name they shadow.
 */
function Periods({ ctx, forms, monday, person }: PeriodsProps) {
  const { locale } = ctx;
  const t = tillSetupWorkCopy[locale];
  const periods = person.periods ?? [];
  // A missing plan and a plan of zero minutes both give null, so "0 h scheduled" is never shown.
  const planned = person.planned_minutes ? t.planned(hoursOf(person.planned_minutes, locale)) : null;
  // Form names are built from the person, the action and, for an existing period, its id; without
  // the person's id, "add" would open under every employee.
  const add = formName(person.id, "add");
  // Shared by adding and correcting. `PeriodForm` tells them apart by `period`, which is passed
  // only when correcting.
  const form = { ctx, forms, staffId: person.id, monday };
  return (
    <>
      <Note>{joined([t.total(person.days, hoursOf(person.minutes, locale)), planned])}</Note>
      {periods.map((period) => {
        // The same text labels the row and goes to its links, so that links with equal labels can
        // be told apart by their period.
        const line = periodLine(period, locale);
        const names = {
          edit: formName(person.id, "edit", period.id),
          remove: formName(person.id, "remove", period.id),
        };
        // Both notes can appear at once: a stale period may also carry the reason of an earlier
        // correction.
        const notes = (
          <>
            {period.stale ? <Note tone="warn">{t.stale}</Note> : null}
            {period.reason ? <Note>{t.edited(period.reason)}</Note> : null}
          </>
        );
        return (
          <SheetLine
            key={period.id}
            text={line}
            notes={notes}
            actions={<RecordLinks forms={forms} names={names} labels={t} line={line} />}
          >
            {forms.open === names.edit ? <PeriodForm {...form} name={names.edit} period={period} /> : null}
            {forms.open === names.remove ? (
              <RemovePeriodForm ctx={ctx} forms={forms} name={names.remove} period={period} />
            ) : null}
          </SheetLine>
        );
      })}
      {periods.length === 0 ? <Note>{t.none}</Note> : null}
      <OpenLink forms={forms} name={add} icon="plus" label={t.add} accessibilityLabel={`${t.add}: ${person.name}`} />
      {forms.open === add ? <PeriodForm {...form} name={add} /> : null}
    </>
  );
}
